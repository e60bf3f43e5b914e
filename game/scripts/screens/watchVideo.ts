import type { LevelConfig } from "../data/tables";
import { PlatformManager } from "../platform/PlatformManager";

/**
 * Asks for a rewarded video: only one that was watched to its end earns the reward. That may turn out when it has counted
 * as failed already, and the player is elsewhere.
 */
export function watchVideo(earned: () => void, failed?: () => void, line = "视频广告没有播放完成"): void {
	PlatformManager.getInstance().showVideo({}, (watched, message) => {
		if (watched) earned();
		else {
			console.info(line, message);
			failed?.();
		}
	});
}

/** Reports what a video was watched for. */
export function reportVideo(config: LevelConfig | string, what: string): void {
	const id = typeof config === "string" ? config : config.levelName;
	PlatformManager.getInstance().reportAnalytics("video", id, what);
}
