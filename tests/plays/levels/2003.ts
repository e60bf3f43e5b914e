import type { Play } from "../../support/play";

const HOME = ["qiang", "zhuo_zi", "huo_dui", "nai_nai", "chuang", "chuang_hu", "deng", "sao_ba", "shui_pen"];
const REST = [...HOME, "shui_pen", "shao_nv"];

/** Brings coins to one thing after the other. */
async function spend(play: Play, first: number, ...things: readonly string[]): Promise<void> {
	for (const [i, thing] of things.entries()) {
		await play.untilOpen();
		await play.drag(`coin${first + i}`, thing);
	}
}

async function meetRobber(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
	await play.wait(2);
	await play.untilOpen();
}

async function throwOut(play: Play): Promise<void> {
	await play.drag("shao_nv", "jie_fei");
	await play.wait(5);
}

export async function won(play: Play): Promise<void> {
	// Nobody is thrown out who hasn't come in.
	await play.untilOpen();
	await play.drag("shao_nv", "men");
	await meetRobber(play);
	await throwOut(play);
	await spend(play, 1, ...REST);
	await play.drag("lao_shu", "dong");
	await play.wait(1);
	await spend(play, 12, "dong");
}

export async function lostToRobber(play: Play): Promise<void> {
	await meetRobber(play);
	// Whoever stands before him and lacks something has it first.
	await spend(play, 1, "nai_nai", "jie_fei");
	await throwOut(play);
	await spend(play, 3, ...REST.filter((one) => one !== "nai_nai"));
	await play.until("the end", () => play.level.isDecided, 30);
}

export async function lostMouse(play: Play): Promise<void> {
	await spend(play, 1, "dong");
	await spend(play, 2, ...REST);
	await meetRobber(play);
	await play.drag("lao_shu", "dong");
	await play.wait(1);
	await throwOut(play);
	await play.until("the end", () => play.level.isDecided, 30);
}
