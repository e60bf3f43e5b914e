import type { Point } from "../../../engine";
import type { Coordinate, LAID_ANEW, MOVED, TileEvent } from "../board/cells";
import type { TipData } from "../screens/TipRows";

/** All that is said by `GameApp.eventManager`, with what it carries. A new event is a line here. */
export interface GameEvents {
	// ---- a level tells its panel

	/** The player has begun: the clock runs from the first of them on. */
	isStartEvent: [];
	/** The clock runs on after it was stopped. */
	isStartEventNotOnce: [];
	stopTime: [];
	/** A mistake costs time. */
	reduceTime: [];
	/** An answer has been found. Where the level gives its hints itself, -1 says that none is left. */
	updateTipsArray: [answer?: number | string];
	/** So many steps more are done; without a number, one. */
	showProgress: [steps?: number];

	// ---- the panel tells its level

	/** A hint is paid for, and the level shows it. */
	ShowDTips: [];
	/** The player is busy with hints, and back. */
	puaseLevel: [];
	resumeLevel: [];

	// ---- a board tells its level

	/** So many rows at the top have become empty. */
	falldown: [rows: number];
	[LAID_ANEW]: [];
	[MOVED]: [hasMadeRun: boolean];
	[TileEvent.TouchStart]: [cell: Coordinate, finger: Point];
	[TileEvent.TouchEnd]: [];
	[TileEvent.TouchCancel]: [cell: Coordinate, finger: Point];

	// ---- among screens and popups

	/** The levels of the select are drawn anew, all with their list, or only what stands on each of them. */
	updateUnlockAll: [];
	updateSelectItem: [];
	/** A row of the list of hints is shown. */
	updateTipsTypeE: [row: TipData];

	// ---- hosts, and what they offer

	showbanner: [];
	hidebanner: [];
	showInterstitialAd: [];
	/** The player has come in by the host's side bar. */
	showSidebar: [];
	/** Its reward is taken. */
	hideRewardBtnNode: [];
	/** The list of other programs has come. */
	otherGames: [];
	/** One of them was tried for long enough. */
	tryPlayReward: [];
}
