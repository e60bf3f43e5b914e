import { settings } from "../settings";

const GAME_NAME = "qoz_tefra_data_";

export enum ENUM_GAME_STATUS {
	UNRUNING = "UNRUNING",
	RUNING = "RUNING",
}

/** Groups of things that can collide, a bit each. */
export enum PHY_GROUP {
	DEFAULT = 1,
	ren = 2,
	bullet = 4,
	screw = 8,
	g1 = 16,
	g2 = 32,
	g3 = 64,
	g4 = 128,
	g5 = 256,
}

/** Which of the two lists the level select has shown last: the best, or the newest. Its button leads to the other one. */
export enum ENUM_SELECT_TYPE {
	TYPE1 = "zui_xin",
	TYPE2 = "geng_duo",
}

/** The game's fixed values. Only `SceneId` changes during a run. */
export class AppConst {
	readonly storage_key = settings.storageKey;
	readonly storage_iv = settings.storageIv;
	readonly GameName = GAME_NAME;
	/** The keys of the player's records. */
	readonly LocalStorage = {
		ConfigVo: `${GAME_NAME}ConfigVo`,
		AudioVo: `${GAME_NAME}AudioVo`,
		UserInfo: `${GAME_NAME}UserInfo`,
		SignVo: `${GAME_NAME}SignVo`,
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
	/** The chat with the customer service, and the company there. */
	readonly keFuUrl = settings.customerServiceUrl;
	readonly keFuCorpId = settings.customerServiceCorpId;
}
