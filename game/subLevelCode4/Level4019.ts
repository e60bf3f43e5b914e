import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import {
	closeView,
	hide,
	loop,
	moveAll,
	moveBy,
	openView,
	say,
	show,
	sound,
	turn,
} from "../scripts/frames/shared/cues";

/** A boy has told a girl that nothing is too hot for him, and now they eat hot pot. */
export class Level4019 extends ItemTableFrame {
	protected introWaits = false;
	protected waits = false;
	readonly refusals = { "shuihu>boy": 19, "doufu>boy": 19, "shaozi>boy": 19 };
	config = itemTable("boy", {
		shui: right(2, "drinks"),
		guozhi: right(6, "drinks"),
		niunai: right(7, "drinks"),
		girl: right([8, 9], "lies", { begins: [loop("girl", "4019_8")], after: [this.rest("girl")] }),
		shuihu: right(10, "4019_6", { begins: [sound("splash")] }),
		shaozi: right(11, "4019_7", { begins: [hide("fanqie")] }),
		boy: right(12, "lies", { skin: "lalian" }),
		doufu: right(13, "lies"),
		bingkuai: right(14, "4019_9", { skin: "bingkuai" }),
		xigua: right(15, "eats"),
		dong: right([3, 16], "4019_12", {
			begins: [turn("dong"), show("zhanglang"), loop("girl", "looks")],
			after: [hide("zhanglang"), this.rest("girl")],
		}),
		shouji: right(17, "types", { begins: [hide("shouji"), openView("shouji2")] }),
		guan: does(closeView("shouji2")),
		jiucai: right(4, "cry"),
	});
	protected closing = [
		hide("shouji2"),
		loop("girl", "4019_8"),
		loop("boy", "finish"),
		// All comes nearer, now that the table is free.
		moveAll(0.5, {
			girl: { x: -172, scale: 1.75 },
			boy: { x: 172, scale: 1.75 },
			table: { y: -390, scale: 1.3 },
			guo: { y: -200, scale: 1.35 },
			fanqie: { y: -146, scale: 1.35 },
			[landingOf("doufu")]: { x: 81, y: -139, scale: 1.35 },
		}),
		say(5),
		show("fanqie"),
		say(18),
		loop("boy", "faints"),
		moveBy("boy", 0.8, { y: -28, angle: -4 }),
	];
}
