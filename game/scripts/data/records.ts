/** What has become of a level; a stored state only rises. */
export enum LevelState {
	locked = 0,
	unlocked = 1,
	passed = 2,
}

export interface LevelStateEntry {
	/** The level's `configId`. */
	id: number;
	state: LevelState;
}

/** Counts the videos toward a period in which all levels of a group are open. */
export interface GroupUnlockEntry {
	id: string;
	/** The Unix second at which the present period began; 0: none runs. */
	date: number;
	/** Videos watched toward the next period: 0 to 2. */
	num: number;
}

/** Progress and switches: the record that every start reads back. */
export interface ConfigVo {
	isFirstLogin: boolean;
	/** The date of the latest start in eight digits. */
	lastLoginTime: string;
	/** The Unix second of the latest start. */
	lastLoginTimeStamp: number;
	levelData: LevelStateEntry[];
	groupData: GroupUnlockEntry[];
	music: boolean;
	/** Effects and speech. */
	effect: boolean;
	vibrate: boolean;
	/** Unlock tickets. */
	lockCount: number;
	/** Today's side-bar reward: 0 nothing yet, 1 came in from the side bar, 2 taken. */
	isRewardState: number;
	isJumpLevel: boolean;
}

/** A tried program's id and its state; 2: the reward is taken. */
export type TryPlayEntry = [gameId: string, state: number];

export interface UserInfo {
	gold: number;
	diamond: number;
	strength: number;
	tryPlayData: TryPlayEntry[];
}

/** Seven days on which the player came: 0 not yet, 1 he did, 2 the reward is taken. The sign-in screen has a record of its own. */
export interface SignVo {
	/** When he signed in last, in milliseconds; 0: never. */
	signDate: number;
	signDay: number[];
	/** The place of the current day. */
	signIndex: number;
}

/** How loud the game is; what is played follows `ConfigVo`. */
export interface AudioVo {
	volume_music: number;
	volume_effect: number;
	switch_music: boolean;
	switch_effect: boolean;
}

/** The state of an extra level. */
export interface MoreGameStateEntry {
	id: number;
	state: number;
}

/** Another program that a player can try for a reward. */
export interface TryPlayGame {
	gameElect: string;
	gamePath: string;
	gameName: string;
	gameUrl: string;
}
