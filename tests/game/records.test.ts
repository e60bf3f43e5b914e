/*
 * Runs the data manager over the real storage manager, with a Map in place of the browser's store.
 * Because start and openStore build new managers on that same Map, calling them again stands for a
 * restart, and keeping two at once stands for two tabs. Stored text is damaged by writing to the
 * Map directly, behind the managers' backs. Time comes from the replaced clock.date, so a test
 * moves to another day by calling onDay. Expected log lines are taken out of the shared errors
 * list with splice(0), which also empties it.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { clock, storage } from "../../engine";
import { AppConst } from "../../game/scripts/app/AppConst";
import { DataManager } from "../../game/scripts/managers/DataManager";
import { StorageManager } from "../../game/scripts/managers/StorageManager";
import { errors, freshScene } from "../engine/stage";

freshScene();

const appConst = new AppConst();
const { ConfigVo } = appConst.LocalStorage;

/** What a start of the game reads from the device. */
function start(keyPhrase = "key", onUnreadable = () => {}): DataManager {
	const store = openStore(keyPhrase);
	const data = new DataManager(store, appConst, { Jsons: {} });
	// Set before init, since init is what reads the record and may find it unreadable.
	data.onUnreadable = onUnreadable;
	data.init();
	return data;
}

function openStore(keyPhrase = "key"): StorageManager {
	const store = new StorageManager();
	store.init(keyPhrase, "vector");
	return store;
}

function onDay(day: number): void {
	// Months count from 0, so onDay(5) is noon on 5 March 2025.
	clock.date = () => new Date(2025, 2, day, 12).getTime();
}

/** Every text on the device, to see what it gives away. */
let device: Map<string, string>;

beforeEach(() => {
	device = new Map();
	storage.store = {
		getItem: (key) => device.get(key) ?? null,
		// void drops the Map that set returns, as setItem gives nothing back.
		setItem: (key, value) => void device.set(key, value),
		removeItem: (key) => void device.delete(key),
		clear: () => device.clear(),
	};
	onDay(5);
});

describe("the store", () => {
	it("gives back after a restart what was written, and shows neither name nor content on the device", () => {
		openStore().set("record", { name: "小明" });
		openStore().set("record", { name: "小红" });
		expect(JSON.parse(openStore().get("record"))).toEqual({ name: "小红" });
		// Two separately opened stores must turn "record" into the same device key; otherwise the
		// second write would add an entry instead of replacing the first.
		expect(device.size).toBe(1);
		expect([...device].join()).not.toMatch(/record|小红|name/);
	});

	it.each([
		["a number", 12, "12"],
		["a switch", false, "false"],
		["an empty text", "", ""],
		["nothing, which removes it", null, "otherwise"],
		["a function, which is refused", () => 1, "before"],
	])("keeps %s", (_what, value, text) => {
		vi.spyOn(console, "warn").mockReturnValue();
		const store = openStore();
		// The earlier value tells the last two cases apart: null removes it, so the fallback
		// "otherwise" comes back, while a refused function leaves "before" in place and logs one
		// error.
		store.set("key", "before");
		store.set("key", value);
		expect(store.get("key", "otherwise")).toBe(text);
		expect(errors.splice(0)).toHaveLength(typeof value === "function" ? 1 : 0);
	});
});

describe("what the store reads", () => {
	// The columns are the text, then what getNumber, getBoolean and getJson give, with 7 as the
	// fallback. As a switch just "false" and "" are off here, so "0" is on. As JSON, "0" and
	// "false" parse but still give the fallback.
	it.each([
		["12", 12, true, 12],
		["0", 0, true, 7],
		["many", 7, true, 7],
		["false", 7, false, 7],
		["", 7, false, 7],
	])("%j as a number, a switch and JSON", (text, number, isOn, json) => {
		const store = openStore();
		store.set("key", text);
		expect([store.getNumber("key", 7), store.getBoolean("key"), store.getJson("key", 7)]).toEqual([
			number,
			isOn,
			json,
		]);
	});

	it("is each user's own, until everything is removed", () => {
		const store = openStore();
		// Reads as nobody and then as user "a", and leaves "a" set. The clear below therefore runs
		// under "a" and must still remove the entry written without a user.
		const read = () =>
			["", "a"].map((id) => {
				store.setUser(id);
				return store.get("key", "none");
			});
		store.set("key", "everybody's");
		store.setUser("a");
		store.set("key", "a's");
		expect(read()).toEqual(["everybody's", "a's"]);
		store.clear();
		expect(read()).toEqual(["none", "none"]);
	});
});

// Columns: day of the saved sign-in, its index, the expected days and the expected index, with
// today being the 5th. From the 4th, index 2 moves to 3 and marks that day, while index 6 was the
// last of the week, so it starts over at 0 with one day marked. A date on the 6th lies ahead of
// the clock: nothing is counted, and one error is logged.
it.each([
	["the same day", 5, 2, [1, 1, 1, 0, 0, 0, 0], 2],
	["a new day", 4, 2, [1, 1, 1, 1, 0, 0, 0], 3],
	["a new week", 4, 6, [1, 0, 0, 0, 0, 0, 0], 0],
	["a clock that was ahead", 6, 2, [1, 1, 1, 0, 0, 0, 0], 2],
])(
	"records from outside are taken over, and the days of sign-in counted: %s",
	(_what, day, index, days, now) => {
		const data = start();
		data.setDataConfig({
			signVo: {
				signDate: new Date(2025, 2, day, 11).getTime(),
				signDay: [1, 1, 1, 0, 0, 0, 0],
				signIndex: index,
			},
			userInfo: { ...data.userInfo, gold: 5 },
			audioVo: data.audioVo,
		});
		expect([data.signVo.signDay, data.signVo.signIndex]).toEqual([days, now]);
		// Read through a new store, so the gold must have reached the device and not just the
		// manager's memory.
		expect(openStore().getJson(appConst.LocalStorage.UserInfo, data.userInfo).gold).toBe(5);
		expect(errors.splice(0)).toHaveLength(day > 5 ? 1 : 0);
	},
);

describe("the player's record", () => {
	it("survives a restart; tickets, states and switches included", () => {
		const data = start();
		data.upadteLevelData(1001, 2);
		// A lower state must not replace a higher one, so level 1001 stays at 2.
		data.upadteLevelData(1001, 1);
		data.updateLockCount(3);
		data.toggleEffect();
		const again = start();
		expect(again.getLevelData(1001)).toBe(2);
		expect(again.configVo).toMatchObject({ lockCount: 3, effect: false, music: true });
	});

	it("of an older version gets the members that it lacks, and those that are no use", () => {
		// groupData is null and so is replaced by a list, missing members get defaults, and the
		// unknown member "own" is kept.
		openStore().set(ConfigVo, { levelData: [{ id: 1001, state: 2 }], lockCount: 4, groupData: null, own: 1 });
		const { configVo } = start();
		expect(configVo).toMatchObject({ lockCount: 4, groupData: [], isJumpLevel: false, effect: true, own: 1 });
		expect(configVo.levelData).toEqual([{ id: 1001, state: 2 }]);
	});

	it.each([
		["was written under another pass phrase", () => openStore("other").set(ConfigVo, { lockCount: 9 })],
		["is no record", () => openStore().set(ConfigVo, "[1, 2")],
		["is a list", () => openStore().set(ConfigVo, [1, 2])],
		["was cut off", () => device.set([...device.keys()][0], "0a1")],
	])("that %s gives defaults, a log line, and is set aside", (_why, damage) => {
		// This first start writes a record, so that there is a key whose text can be cut off.
		start();
		damage();
		// A Map keeps a key's place when its value is overwritten, so the first value is still the
		// damaged one.
		const damaged = [...device.values()][0];
		const told = vi.fn();
		expect(start("key", told).configVo.lockCount).toBe(0);
		expect(errors.splice(0)).toHaveLength(1);
		expect(told).toHaveBeenCalledOnce();
		expect([...device.values()]).toContain(damaged);
		// The unreadable text was replaced by defaults, so a further start reads a sound record.
		expect(start().configVo.lockCount).toBe(0);
	});

	it("holds what was won in every tab, whatever the other ones do, in any order", () => {
		// Both tabs are started before anything is written, so each holds a view that the other
		// one makes stale.
		const [one, other] = [start(), start()];
		one.upadteLevelData(1001, 2);
		one.updateLockCount(5);
		other.toggleMusic();
		// The count is changed by a difference, and has to be applied to what is stored: 5 from
		// the first tab less 1 here gives 4. Working from this tab's own 0 would lose the five
		// tickets.
		other.updateLockCount(-1);
		one.upadteLevelData(1002, 2);
		other.upadteLevelData(1001, 1);
		const again = start();
		expect([1001, 1002].map((id) => again.getLevelData(id))).toEqual([2, 2]);
		expect(again.configVo).toMatchObject({ lockCount: 4, music: false });
		other.refresh();
		expect(other.getLevelData(1002)).toBe(2);
	});

	it("is written again when another tab has stored less than is known here", () => {
		const data = start();
		data.upadteLevelData(1001, 2);
		// The device now has a lower state for the level but more tickets. After refresh the
		// higher state 2 is written back, while the ticket count is taken from the device.
		openStore().set(ConfigVo, { levelData: [{ id: 1001, state: 1 }], lockCount: 2 });
		data.refresh();
		expect(start().getLevelData(1001)).toBe(2);
		expect(start().configVo.lockCount).toBe(2);
	});

	it("keeps a running day on which all levels are open, also when a tab has only now seen the last one end", () => {
		const [late, data] = [start(), start()];
		const began = data.getGroupData();
		// Date 1 is one second into 1970, so this open day ended long ago.
		Object.assign(began, { date: 1 });
		// Called for its write, which puts the altered date on the device for the late tab to
		// read.
		data.toggleMusic();
		late.refresh();
		for (let video = 0; video < 3; video++) data.updateGroupData();
		// The late tab still knows the old day as over. Its reset must not wipe the day that the
		// third video has just begun.
		late.reSetGroupData("p0");
		expect(start().getGroupData().date).toBe(clock.date() / 1000);
	});

	it("loses only the entries that are damaged", () => {
		// Just the second entry is whole: the others are no object, have text as an id, or lack a
		// state.
		const levelData = [null, { id: 1001, state: 2 }, 7, { id: "1002", state: 2 }, { id: 1003 }];
		openStore().set(ConfigVo, { levelData, groupData: [null], lockCount: 3 });
		const data = start();
		expect(data.getLevelData(1001)).toBe(2);
		expect(data.getLevelData(1002)).toBe(0);
		expect([data.getGroupData().num, data.configVo.lockCount]).toEqual([0, 3]);
	});

	it("that was damaged twice is set aside twice, and once when it is the same", () => {
		const records = ["0a1", "0b2", "0b2"];
		start();
		const key = [...device.keys()][0];
		for (const damaged of records) {
			// Each start puts a readable record back under the key, so the damage has to be
			// written anew each time. Three errors are logged, but the repeated "0b2" is kept
			// once.
			device.set(key, damaged);
			start();
		}
		expect(errors.splice(0)).toHaveLength(records.length);
		expect([...device.values()].filter((text) => records.includes(text))).toEqual(["0a1", "0b2"]);
	});

	it("keeps the side-bar reward for the rest of the day", () => {
		start().updateisRewardState(2);
		// A lower state on the same day changes nothing; the new day below sets it back to 0.
		start().updateisRewardState(1);
		expect(start().configVo.isRewardState).toBe(2);
		onDay(6);
		expect(start().configVo).toMatchObject({ isRewardState: 0, lastLoginTime: "20250306" });
	});

	it("opens all levels with each third video, and gives a ticket for each other one", () => {
		const data = start();
		// Before getGroupData has made an entry, a video counts for nothing and gives no ticket.
		data.updateGroupData();
		expect(data.configVo.lockCount).toBe(0);
		data.getGroupData();
		// Videos one and two give a ticket each. The third gives none, so the count stays at 2; it
		// sets num back to 0 and date to now, in seconds.
		for (const tickets of [1, 2, 2]) {
			data.updateGroupData();
			expect(data.configVo.lockCount).toBe(tickets);
		}
		expect(start().getGroupData()).toEqual({ id: "p0", num: 0, date: clock.date() / 1000 });
	});
});
