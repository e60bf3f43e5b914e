import { clock, storage as plainStorage, report } from "../../../engine";
import type { AppConst } from "../app/AppConst";
import {
	type AudioVo,
	type ConfigVo,
	type GroupUnlockEntry,
	LevelState,
	type LevelStateEntry,
	type MoreGameStateEntry,
	type SignVo,
	type TryPlayGame,
	type UserInfo,
} from "../data/records";
import type { LevelConfig } from "../data/tables";
import { TimeUtils } from "../utils/TimeUtils";
import type { AssetsManager } from "./AssetsManager";
import { LevelCatalogue } from "./LevelCatalogue";
import type { StorageManager } from "./StorageManager";

/** The free-hint count has always been kept in the open. */
const TIP_KEY = "tipRoll";

/** The player's records, the switches that last for one run, and the level catalogue. */
export class DataManager extends LevelCatalogue {
	/** Progress and switches. Each change is stored at once. */
	readonly configVo: ConfigVo = newConfigVo();
	/** The text that was stored or read last. */
	private storedConfig = "";
	/** Written on each change, never read back: every run starts anew. */
	userInfo: UserInfo = { gold: 1000, diamond: 0, strength: 3, tryPlayData: [] };
	/** Stored only when they are set from outside. */
	signVo: SignVo = { signDate: 0, signDay: newSignDays(), signIndex: 0 };
	audioVo: AudioVo = { volume_music: 1, volume_effect: 1, switch_music: true, switch_effect: true };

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
	/** Told when the player's record can't be read and he has to begin anew. */
	onUnreadable: () => void = () => {};

	constructor(
		private readonly storage: StorageManager,
		private readonly appConst: AppConst,
		assets: Pick<AssetsManager, "Jsons">,
	) {
		super(assets);
	}

	/** Reads the player's record, or begins one. */
	init(): void {
		if (!this.readConfig()) this.onUnreadable();
		this.beginDay();
	}

	/** Takes records from outside in place of those that are known. */
	setDataConfig(data: { configVo?: ConfigVo; signVo: SignVo; userInfo: UserInfo; audioVo: AudioVo }): void {
		if (data.configVo) Object.assign(this.configVo, soundRecord(data.configVo));
		this.signVo = data.signVo;
		this.userInfo = data.userInfo;
		this.audioVo = data.audioVo;
		for (const name of ["SignVo", "UserInfo", "AudioVo"] as const)
			this.storage.set(this.appConst.LocalStorage[name], data[RECORDS[name]]);
		this.beginDay();
	}

	private beginDay(): void {
		this.countSignDay();
		const today = TimeUtils.getNowFormatDate(new Date(clock.date()));
		if (this.configVo.lastLoginTime !== today) {
			this.configVo.lastLoginTime = today;
			this.configVo.isRewardState = 0;
		}
		this.configVo.lastLoginTimeStamp = nowInSeconds();
		this.storeConfig();
	}

	/**
	 * A new day since the player signed in last is the next of his seven; after them a new week begins. No screen shows
	 * this record: what the sign-in popup gives stands in `signDays.ts`.
	 */
	private countSignDay(): void {
		const { signVo } = this;
		const now = clock.date();
		if (signVo.signDate > now) {
			report("数据异常,当前时间小于上次登录的事件,无法重置签到数据");
			return;
		}
		if (!signVo.signDate || TimeUtils.isSameDay(new Date(signVo.signDate), new Date(now))) return;
		signVo.signIndex = (signVo.signIndex + 1) % signVo.signDay.length;
		if (signVo.signIndex === 0) signVo.signDay = newSignDays();
		else signVo.signDay[signVo.signIndex] = 1;
		clock.after(100, () => this.storeSignDays());
	}

	private storeSignDays(): void {
		this.storage.set(this.appConst.LocalStorage.SignVo, this.signVo);
	}

	/** Marks the current one of the seven days. */
	updateSignDate(value = 2): void {
		this.signVo.signDay[this.signVo.signIndex] = value;
		this.storeSignDays();
	}

	/** Takes over what the game has stored in another tab. */
	refresh(): void {
		const { music } = this.configVo;
		this.readConfig();
		this.getTipRoll();
		if (this.configVo.music !== music) this.onMusicSwitched();
	}

	/**
	 * Reads the record if it isn't the one that is known. Members that an older version did not write get their defaults;
	 * a damaged record is set aside, and the answer is false. A level that has been won stays won, whatever is stored.
	 */
	private readConfig(): boolean {
		const key = this.appConst.LocalStorage.ConfigVo;
		const { levelData } = this.configVo;
		try {
			const text = this.storage.get(key);
			if (!text || text === this.storedConfig) return true;
			Object.assign(this.configVo, soundRecord(JSON.parse(text)));
			this.storedConfig = text;
		} catch (error) {
			report("the player's record cannot be read and is set aside:", error);
			this.storage.setAside(key);
			this.storeConfig();
			return false;
		}
		const raised = levelData.filter(({ id, state }) => this.raise(id, state));
		if (raised.length) this.storeConfig();
		return true;
	}

	private storeConfig(): void {
		this.storedConfig = JSON.stringify(this.configVo);
		this.storage.set(this.appConst.LocalStorage.ConfigVo, this.storedConfig);
	}

	/** Changes the record as it stands on the device: another tab may have written it meanwhile. */
	private change(make: (record: ConfigVo) => void): void {
		this.refresh();
		make(this.configVo);
		this.storeConfig();
	}

	// ---- levels

	/** What has become of a level; one never seen before is locked. */
	getLevelData(configId: number): LevelState {
		const known = this.configVo.levelData.find((entry) => entry.id === configId);
		if (known) return known.state;
		this.configVo.levelData.push({ id: configId, state: LevelState.locked });
		return LevelState.locked;
	}

	/** The first open level of the list that hasn't been won yet; the very first is always open. */
	nextToWin(): LevelConfig | undefined {
		const states = new Map(this.configVo.levelData.map(({ id, state }) => [id, state]));
		return this.currentLevels().find(({ configId }, i) => {
			const state = states.get(configId) ?? LevelState.locked;
			return state === LevelState.unlocked || (i === 0 && state !== LevelState.passed);
		});
	}

	/** Raises the state of a level; a lower one changes nothing. */
	upadteLevelData(configId: number, state: LevelState): void {
		this.refresh();
		const isNew = !this.configVo.levelData.some(({ id }) => id === configId);
		if (this.raise(configId, state) || isNew) this.storeConfig();
	}

	/** Whether a level has a higher state now than before. */
	private raise(configId: number, state: LevelState): boolean {
		if (state <= this.getLevelData(configId)) return false;
		for (const entry of this.configVo.levelData) if (entry.id === configId) entry.state = state;
		return true;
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
		if (!this.configVo.groupData.some(({ id }) => id === group)) return;
		this.change((record) => {
			const entry = this.getGroupData(group);
			entry.num++;
			if (entry.num >= 3) {
				entry.num = 0;
				entry.date = nowInSeconds();
			} else record.lockCount++;
		});
	}

	/** Ends the group's period. */
	reSetGroupData(group: string): void {
		const over = this.configVo.groupData.find(({ id }) => id === group)?.date;
		if (over === undefined) return;
		this.change(() => {
			const entry = this.getGroupData(group);
			// A new one may have begun in another tab.
			if (entry.date === over) entry.date = 0;
		});
	}

	// ---- rewards and switches

	/** Adds unlock tickets, or spends them. */
	updateLockCount(count: number): void {
		this.change((record) => {
			record.lockCount += count;
		});
	}

	/** Raises the state of today's side-bar reward. */
	updateisRewardState(state: number): void {
		if (state <= this.configVo.isRewardState) return;
		this.change((record) => {
			record.isRewardState = Math.max(state, record.isRewardState);
		});
	}

	toggleMusic(): void {
		this.flip("music");
		this.onMusicSwitched();
	}

	toggleEffect(): void {
		this.flip("effect");
	}

	toggleVibrate(): void {
		this.flip("vibrate");
	}

	updateJumpState(): void {
		this.flip("isJumpLevel");
	}

	private flip(name: "music" | "effect" | "vibrate" | "isJumpLevel"): void {
		const turned = !this.configVo[name];
		this.change((record) => {
			record[name] = turned;
		});
	}

	/** What has become of another program that the player tried; 0: nothing yet. */
	getTryPlayData(gameId: string): number {
		this.userInfo.tryPlayData ??= [];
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

/** The members that hold the records which are stored by themselves. */
const RECORDS = { SignVo: "signVo", UserInfo: "userInfo", AudioVo: "audioVo" } as const;

function newSignDays(): number[] {
	return [1, 0, 0, 0, 0, 0, 0];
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

/** The stored members over the defaults; what is of another kind than its default is no use. */
function soundRecord(stored: unknown): ConfigVo {
	if (typeof stored !== "object" || stored === null || Array.isArray(stored))
		throw new Error("it is no record");
	const defaults = newConfigVo();
	const record = { ...defaults, ...alike(defaults, stored) };
	const level: LevelStateEntry = { id: 0, state: LevelState.locked };
	const group: GroupUnlockEntry = { id: "", date: 0, num: 0 };
	record.levelData = record.levelData.filter((entry) => isLike(level, entry));
	record.groupData = record.groupData.filter((entry) => isLike(group, entry));
	return record;
}

const kindOf = (value: unknown) => (Array.isArray(value) ? "list" : typeof value);

/** The members that are unknown to a sample, or of the same kind there. */
function alike(sample: object, stored: object): object {
	const expected = new Map(Object.entries(sample));
	return Object.fromEntries(
		Object.entries(stored).filter(
			([key, value]) => !expected.has(key) || kindOf(value) === kindOf(expected.get(key)),
		),
	);
}

/** Whether something has all that a sample has. */
function isLike(sample: object, stored: unknown): boolean {
	if (typeof stored !== "object" || stored === null) return false;
	const members = new Map(Object.entries(stored));
	return Object.entries(sample).every(([key, value]) => kindOf(members.get(key)) === kindOf(value));
}
