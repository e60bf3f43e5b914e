import { opens, right } from "../scripts/frames/give/itemTable";
import { hide, loop, say, turn, wear } from "../scripts/frames/shared/cues";
import { IN_THE_ROOMS, StoreysFrame } from "./StoreysFrame";

/** No pets in this house! Four of them pass for tenants while the landlady looks in. */
export class Level4122 extends StoreysFrame {
	protected host = "nv";
	override readonly refusals = {
		...IN_THE_ROOMS,
		"haibao>scratches": 56,
		"guahudao>ren1": 58,
		scratches: 59,
		haibao: 57,
		mb: 42,
		nv: 55,
	};
	protected override readonly trueUntil = { 42: "haibao", 57: "haibao" };
	/** What still gives each of them away. */
	protected override readonly lacks = {
		ren1: [
			["mojing", 61],
			["zhi", 62],
		],
		ren2: [
			["guahudao", 63],
			["shetou", 64],
		],
		ren3: [
			["haibao", 65],
			["shoutao", 66],
		],
		ren4: [
			["maozi", 67],
			["siwa", 68],
			["xie", 69],
			["zhizhiwang", 70],
		],
	} as const;
	protected override readonly misses = {
		mojing: 81,
		zhi: 82,
		guahudao: 83,
		shetou: 84,
		shoutao: 23,
		haibao: 25,
	};
	/** The curtain may stay as it is. */
	config = Object.assign(
		this.storeys(
			{
				zhi: right(31, ["4122_2", "idle"], { skin: "zhi" }),
				mojing: right(32, ["4122_2", "idle"], { skin: "mojing" }),
			},
			{
				guahudao: right(33, ["4122_2", "idle"], { skin: "guang" }),
				shetou: right(34, ["4122_6", "idle"], { begins: [hide("shetou")] }),
			},
			{
				shoutao: right(35, ["4122_2", "idle"], { skin: "shoutao" }),
				// Whoever hangs it up draws the curtain aside by that.
				haibao: right(36, ["4122_2", "idle"], { begins: [turn("mb", "haibao")] }),
			},
			{
				maozi: right(37, ["4122_2", "idle"], { skin: "maozi" }),
				zhizhiwang: right(38, ["4122_2", "idle"], { skin: "mianSha", needs: ["maozi"], notYet: 41 }),
				siwa: right(39, ["4122_2", "idle"], { skin: "tui_2" }),
				xie: right(40, ["4122_2", "idle"]),
			},
		),
		{ mb: opens("mb") },
	);

	protected override closing = [
		loop("nv", "passes"),
		say(8),
		hide("tin"),
		loop("nv", "eats"),
		wear("ren4", "scared"),
		loop("ren4", "caught"),
		say(9),
	];
}
