import { settings } from "../settings";
import type { HostCode } from "./PlatformJudge";

const hosts = settings.platform satisfies Record<HostCode, { videoId: string }>;

/** The build's settings for the host platforms. */
export const PlatformConfig = {
	/** On: the base adapter serves on every platform, and no catalogue list is loaded at the start. */
	isDebug: settings.isDebug,
	...hosts,
};
