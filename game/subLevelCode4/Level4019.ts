import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import {
	closeView,
	either,
	hide,
	loop,
	moveAll,
	moveBy,
	openView,
	run,
	say,
	show,
	sound,
	turn,
} from "../scripts/frames/shared/cues";

/** The answer that it is to help him out of his jacket. */
const TAKES_OFF = 7;

/** A boy has told a girl that nothing is too hot for him, and now they eat hot pot. */
export class Level4019 extends ItemTableFrame {
	/** So many scenes are still going on. */
	private busy = 0;
	protected override waits = false;
	override readonly refusals = {
		"shuihu>boy": 19,
		"doufu>boy": 19,
		"shaozi>boy": 19,
		// He needs all that cools for himself.
		guo: 25,
		girl: 20,
	};
	/** Whatever is missing at last, he longs for it. */
	protected override readonly asksFor = { dong: 21, boy: 22, girl: 23, shouji: 24 };
	config = itemTable("boy", {
		shui: this.besideHer("waits", 2, "drinks"),
		guozhi: this.besideHer("waits", 6, "drinks"),
		niunai: this.besideHer("waits", 7, "drinks"),
		girl: this.besideHer("4019_8", [8, 9], "lies"),
		shuihu: this.besideHer("waits", 10, "4019_6", { begins: [sound("splash")] }),
		shaozi: this.besideHer("waits", 11, "4019_7", { begins: [hide("fanqie")] }),
		boy: right(12, "lies", { skin: "lalian", either: true }),
		doufu: right(13, "lies"),
		bingkuai: this.besideHer("waits", 14, "4019_9", { skin: "bingkuai" }),
		xigua: this.besideHer("waits", 15, "eats"),
		dong: this.besideHer("looks", 3, "4019_12", {
			reply: 16,
			waits: "until the reply",
			begins: [turn("dong"), show("zhanglang")],
			after: [hide("zhanglang")],
		}),
		shouji: right(17, "types", { begins: [hide("shouji"), openView("shouji2")] }),
		guan: does(closeView("shouji2")),
		jacket: right(12, "lies", { skin: "lalian", answerId: TAKES_OFF, either: true }),
		jiucai: this.besideHer("waits", 4, "cry"),
	});
	protected override closing = [
		hide("shouji2"),
		loop("girl", "4019_8"),
		loop("boy", "finish"),
		// All comes nearer, now that the table is free.
		moveAll(0.5, {
			girl: { x: -172, scale: 1.75 },
			boy: { x: 172, scale: 1.75 },
			table: { y: -435, scale: 1.3 },
			guo: { y: -148, scale: 1 },
			fanqie: { y: -108, scale: 1 },
			[landingOf("doufu")]: { x: 60, y: -103, scale: 1 },
		}),
		say(5),
		show("fanqie"),
		say(18),
		loop("boy", "faints"),
		moveBy("boy", 0.8, { y: -28, angle: -4 }),
	];

	/** Where her chopsticks cross his face, he is meant. */
	protected override answering(key: string, meant: Node, beneath: readonly Node[] = []): Node {
		const him = meant.name === "girl" && beneath.find(({ name }) => name === "boy");
		return super.answering(key, him || meant, beneath);
	}

	/** What she does meanwhile; when she only "waits" she draws back her chilli, and leaves his face free. */
	private besideHer(
		doing: "waits" | "looks" | "4019_8",
		line: Parameters<typeof right>[0],
		motion: string,
		{ begins = [], after = [], ...more }: ItemTableEntry = {},
	): ItemTableEntry {
		return right(line, motion, {
			...more,
			begins: [run(() => this.busy++), loop("girl", doing), ...begins],
			after: [...after, either(() => --this.busy === 0, [this.rest("girl")])],
		});
	}
}
