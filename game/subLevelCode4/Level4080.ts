import { itemTable } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, moveTo, say, show, wear } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** Where he stands, and where he gets over the bridge. */
const HERE = { x: -205, y: -330, scale: 1 };
const THERE = { x: 62, y: 212, scale: 0.58 };

/** Somebody sings across a river, and mountain, clouds and boat do what he sings of. */
export class Level4080 extends SongTableFrame {
	protected override readonly inAnyOrder = true;
	override readonly refusals = { "hua>nv": 16, "bi>ren": 17 };
	readonly song = [2.7, 2.8, 2.6, 3.2, 5.9, 2.5, 3.2];
	config = itemTable("ren", {
		shan: this.sung(1, undefined, { before: [moveTo("shan", 0.8, { scaleY: 0.3 })] }),
		yun: this.sung(2, undefined, { before: [moveBy("yun", 0.8, { x: 420 }), hide("yun")] }),
		zhi_nan_zhen: this.sung(3, "4080_3"),
		yun1: this.sung(4, "4080_4", { before: [show("yu")] }),
		chuan: this.sung(5, undefined, { before: [moveTo("chuan", 1.2, { x: -120, y: -46, scale: 1.2 })] }),
		bi: this.sung(6, undefined, { before: [show("shanyou"), moveTo("shanyou", 0.8, { scaleY: 1 })] }),
		hua: this.sung(7, "4080_7", { skin: "hua" }),
	});
	protected override interlude = [
		hide("yu"),
		...this.crosses,
		loop("nv", "sneezes"),
		say(11),
		loop("ren", "falls"),
		moveTo("ren", 0.6, HERE),
		say(12),
		loop("nv", "idle"),
	];
	protected override encore = [
		hide("yu"),
		wear("ren", "hua_hua"),
		...this.crosses,
		say(13),
		loop("ren", "sneezes"),
		say(14),
		loop("nv", "falls"),
		moveTo("nv", 0.6, { x: 300, y: 620, angle: -50 }),
		hide("nv"),
		loop("ren", "gapes"),
		say(15),
	];

	/** Over the painted bridge. The song is over: there is room for what she says above her. */
	private get crosses() {
		return [hide("lyric7"), loop("ren", "walks"), moveTo("ren", 1.6, THERE), loop("ren", "gives")];
	}
}
