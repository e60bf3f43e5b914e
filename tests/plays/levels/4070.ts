import type { Play } from "../../support/play";

/** Things, each with the one of the two women who gets it. */
async function hand(
	play: Play,
	...things: readonly (readonly [thing: string, woman: string])[]
): Promise<void> {
	for (const [thing, woman] of things) {
		await play.untilOpen();
		await play.drag(thing, woman);
	}
}

export const won = (play: Play) =>
	hand(
		play,
		["jiaya", "nv_1"], // who gives them back
		["jiaya", "nv_2"],
		["zuoye", "nv_1"],
		["ran_fa_gao", "nv_1"],
		["qunzi", "nv_2"],
		["gou", "nv_2"],
		["huaban", "nv_1"],
		["maoxian", "nv_2"],
		["shanzi", "nv_2"],
		["qing_shu", "nv_2"],
		["qing_shu", "nv_1"],
		["lazhu", "nv_2"],
	);

export const lost = (play: Play) => hand(play, ["ran_fa_gao", "nv_1"], ["lazhu", "nv_1"]);
export const lostTooEarly = (play: Play) => hand(play, ["qunzi", "nv_2"], ["lazhu", "nv_2"]);
