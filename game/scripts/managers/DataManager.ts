import { clock, storage as plainStorage, report } from "../../../engine";
import type { AppConst } from "../app/AppConst";
import {
	type ConfigVo,
	type GroupUnlockEntry,
	LevelState,
	type MoreGameStateEntry,
	type TryPlayGame,
	type UserInfo,
} from "../data/records";
import { TimeUtils } from "../utils/TimeUtils";
import type { AssetsManager } from "./AssetsManager";
import { LevelCatalogue } from "./LevelCatalogue";
import type { StorageManager } from "./StorageManager";

/** The free-hint count has always been kept in the open. */
const TIP_KEY = "tipRoll";

/** The player's records, the switches that last for one run, and the level catalogue. */
export class DataManager extends LevelCatalogue {
	/** Progress and switches. Each change is stored at once. */
	configVo: ConfigVo = newConfigVo();
	/** Written on each change, never read back: every run starts anew. */
	userInfo: UserInfo = { gold: 1000, diamond: 0, strength: 3, tryPlayData: [] };

	/** The player's id on the host; empty until the host's log-in has been answered. */
	openId = "";
	/** Where the player came from; "homepage": the host's side bar. */
	launch_from = "";
	/** Automatic play: the levels that can answer by themselves do so. */
	isAiPlay = false;
	isEnableAI = false;
	/** What every result is forced to be: 0 a win, 1 a loss, -1 nothing. */
	isSettlement = -1;
	isShowRePlay = true;
	isShowLevelPlaceBtn = true;
	/** The test run through all levels, and the place of the level that is under test. */
	IsStartTestLevels = false;
	TestlevelsNumber = 0;
	/** Free hints. */
	isTipRoll = 0;
	localHostDataMoreGame: MoreGameStateEntry[] = [];
	wonderfulGameArray: TryPlayGame[] = [];
	/** "shiwan" while the player tries another program. */
	hideAppType = "";
	/** The program that is being tried. */
	tryGameId = "";
	/** The developers' rows of the settings stay hidden. */
	readonly isShowWebBtn: boolean = false;

	/** Told when the music switch has been turned. */
	onMusicSwitched: () => void = () => {};

	constructor(
		private readonly storage: StorageManager,
		private readonly appConst: AppConst,
		assets: Pick<AssetsManager, "Jsons">,
	) {
		super(assets);
	}

	/** Reads the player's record, or begins one. */
	init(): void {
		this.configVo = this.readConfig();
		const today = TimeUtils.getNowFormatDate(new Date(clock.date()));
		if (this.configVo.lastLoginTime !== today) {
			this.configVo.lastLoginTime = today;
			this.configVo.isRewardState = 0;
		}
		this.configVo.lastLoginTimeStamp = nowInSeconds();
		this.storeConfig();
	}

	/** Members that an older version did not write get their defaults; a damaged record is set aside. */
	private readConfig(): ConfigVo {
		const key = this.appConst.LocalStorage.ConfigVo;
		try {
			const text = this.storage.get(key);
			return text ? completed(newConfigVo(), JSON.parse(text)) : newConfigVo();
		} catch (error) {
			report("the player's record cannot be read and is set aside:", error);
			this.storage.setAside(key);
			return newConfigVo();
		}
	}

	private storeConfig(): void {
		this.storage.set(this.appConst.LocalStorage.ConfigVo, this.configVo);
	}

	// ---- levels

	/** What has become of a level; one never seen before is locked. */
	getLevelData(configId: number): LevelState {
		const known = this.configVo.levelData.find((entry) => entry.id === configId);
		if (known) return known.state;
		this.configVo.levelData.push({ id: configId, state: LevelState.locked });
		return LevelState.locked;
	}

	/** Raises the state of a level; a lower one changes nothing. */
	upadteLevelData(configId: number, state: LevelState): void {
		const entry = this.configVo.levelData.find(({ id }) => id === configId);
		if (!entry) this.configVo.levelData.push({ id: configId, state });
		else if (state > entry.state) entry.state = state;
		else return;
		this.storeConfig();
	}

	/** The group's count toward the next period in which all its levels are open. */
	getGroupData(group: string = this.levelType): GroupUnlockEntry {
		const known = this.configVo.groupData.find((entry) => entry.id === group);
		if (known) return known;
		const entry = { id: group, date: 0, num: 0 };
		this.configVo.groupData.push(entry);
		this.storeConfig();
		return entry;
	}

	/** Counts a video: each third one opens all levels for a day, each other one gives a ticket. */
	updateGroupData(group: string = this.levelType): void {
		const entry = this.configVo.groupData.find(({ id }) => id === group);
		if (!entry) return;
		entry.num++;
		if (entry.num >= 3) {
			entry.num = 0;
			entry.date = nowInSeconds();
		} else this.configVo.lockCount++;
		this.storeConfig();
	}

	/** Ends the group's period. */
	reSetGroupData(group: string): void {
		const entry = this.configVo.groupData.find(({ id }) => id === group);
		if (!entry) return;
		entry.date = 0;
		this.storeConfig();
	}

	// ---- rewards and switches

	/** Adds unlock tickets, or spends them. */
	updateLockCount(count: number): void {
		this.configVo.lockCount += count;
		this.storeConfig();
	}

	/** Raises the state of today's side-bar reward. */
	updateisRewardState(state: number): void {
		if (state <= this.configVo.isRewardState) return;
		this.configVo.isRewardState = state;
		this.storeConfig();
	}

	toggleMusic(): void {
		this.flip("music");
		this.onMusicSwitched();
	}

	toggleEffect(): void {
		this.flip("effect");
	}

	updateJumpState(): void {
		this.flip("isJumpLevel");
	}

	private flip(name: "music" | "effect" | "isJumpLevel"): void {
		this.configVo[name] = !this.configVo[name];
		this.storeConfig();
	}

	/** What has become of another program that the player tried; 0: nothing yet. */
	getTryPlayData(gameId: string): number {
		return this.userInfo.tryPlayData.find(([id]) => id === gameId)?.[1] ?? 0;
	}

	updateTryPlayData(gameId: string, state: number): void {
		const entry = this.userInfo.tryPlayData.find(([id]) => id === gameId);
		if (entry) entry[1] = state;
		else this.userInfo.tryPlayData.push([gameId, state]);
		this.storage.set(this.appConst.LocalStorage.UserInfo, this.userInfo);
	}

	/** Sets the number of free hints. */
	setTipRoll(count: number): void {
		this.isTipRoll = count;
		plainStorage.set(TIP_KEY, JSON.stringify(count));
	}

	/** Reads the number of free hints. */
	getTipRoll(): void {
		const text = plainStorage.get(TIP_KEY);
		if (!text) return;
		const count = Number(text);
		if (Number.isFinite(count)) this.isTipRoll = count;
		else report("the number of free hints cannot be read");
	}
}

function nowInSeconds(): number {
	return Math.floor(clock.date() / 1000);
}

function newConfigVo(): ConfigVo {
	return {
		isFirstLogin: true,
		lastLoginTime: TimeUtils.getNowFormatDate(new Date(clock.date())),
		lastLoginTimeStamp: nowInSeconds(),
		levelData: [],
		groupData: [],
		music: true,
		effect: true,
		vibrate: true,
		lockCount: 0,
		isRewardState: 0,
		isJumpLevel: false,
	};
}

/** The stored members over the defaults; one of another kind than its default is no use. */
function completed<T extends object>(defaults: T, stored: unknown): T {
	if (typeof stored !== "object" || stored === null || Array.isArray(stored))
		throw new Error("it is no record");
	const kind = (value: unknown) => (Array.isArray(value) ? "list" : typeof value);
	const expected = defaults as Record<string, unknown>;
	const usable = Object.entries(stored).filter(
		([key, value]) => !(key in expected) || kind(value) === kind(expected[key]),
	);
	return { ...defaults, ...Object.fromEntries(usable) };
}
