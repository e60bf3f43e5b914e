import { right } from "../scripts/frames/give/itemTable";
import { loop, moveBy, say, turn } from "../scripts/frames/shared/cues";
import { IN_THE_ROOMS, StoreysFrame } from "./StoreysFrame";

/** Fried chicken for the fourth floor of a house for monsters: each floor lets in only its own kind. */
export class Level4117 extends StoreysFrame {
	protected host = "huai_ren";
	readonly refusals = { ...IN_THE_ROOMS, huai_ren: 55 };
	/** What still gives each of them away. */
	protected readonly lacks = {
		ren1: [
			["fa_gu", 61],
			["mo_shui", 62],
		],
		ren2: [
			["yu", 63],
			["yan_liao", 64],
		],
		ren3: [
			["shu_zhi", 65],
			["shui_hu", 66],
		],
		ren4: [
			["shiliu", 67],
			["yueliang", 68],
		],
	} as const;
	config = this.storeys(
		{
			fa_gu: right(31, "4117_16", { skin: "chu_jiao" }),
			mo_shui: right(32, "4117_16", { skin: "yan" }),
		},
		{
			yu: right(33, "4117_16", { skin: "wei_ba" }),
			yan_liao: right(34, "4117_16", { skin: "lin_pian" }),
		},
		{
			shu_zhi: right(35, "4117_16", { skin: "shu_gan" }),
			shui_hu: right(36, "4117_10", { skin: "teng_man", needs: ["shu_zhi"], notYet: 39, effID: 2001 }),
		},
		{
			shiliu: right(37, "4117_17_1", { skin: "yan_jiang1" }),
			yueliang: right(38, "4117_17_1", { skin: "yan_jiang2", begins: [turn("yueliang")] }),
		},
	);
	protected closing = [
		moveBy("ren4", 0.4, { x: -70 }),
		loop("ren4", "4117_17_2"),
		say(8),
		loop("ren4", "delivered"),
		loop("huai_ren", "4117_17"),
		say(9),
	];
}
