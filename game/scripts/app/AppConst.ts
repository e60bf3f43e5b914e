import { settings } from "../settings";

const GAME_NAME = "qoz_tefra_data_";

/** The game's fixed values. Only `SceneId` changes during a run. */
export class AppConst {
	readonly storage_key = settings.storageKey;
	readonly storage_iv = settings.storageIv;
	/** The keys of the player's records. */
	readonly LocalStorage = {
		ConfigVo: `${GAME_NAME}ConfigVo`,
		UserInfo: `${GAME_NAME}UserInfo`,
	} as const;
	readonly VERSION = "0.1.1";
	readonly AppId = settings.appId;
	/** The title of the catalogue list that is shown. */
	SceneId = "other";
	/** The game's number in the hosts' reports. */
	readonly GameId = 2;
	/** How long all levels stay open after three videos, in seconds. */
	readonly unlockTime = 86400;
	/** Seconds that a video adds to the clock. */
	readonly addTime = 60;
	/** Seconds that a mistake takes off the clock. */
	readonly errorTime = 5;
	readonly ERROR_CONTENT = "你已做了错误的流程操作，请重新开始游戏。";
	readonly ALL_CONTENT = "你已做了完成所有操作";
}
