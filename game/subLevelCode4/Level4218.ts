import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	answer,
	type Cue,
	either,
	hide,
	loop,
	meanwhile,
	now,
	once,
	say,
	show,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** A daughter-in-law must turn a huge dough into noodles; each thing lends her some strength, or some time. */
export class Level4218 extends ItemTableFrame {
	protected override intro = [loop("nv", "stretches"), say(1), meanwhile(say(2))];
	/** Her fingers are in the dough again, unless she has the next thing in her hands. */
	private readonly digsIn = either(
		() => ["roumian", "idle"].includes(this.getSpineAnim("nv")),
		[show("fingers")],
	);
	/** There is less dough now, and more noodles. */
	private get kneaded(): Cue {
		return now(() => [loop("mian", `idle${this.count}`)]);
	}
	config = itemTable("nv", {
		shu: this.works(3, 4, 2),
		hongniu: { ...this.works(5, 6, 3), before: [wear("nv", "juiced")] },
		baocai: this.works(16, 17, 4),
		yanzhao: this.cheats(7, 9, 5, "idle4218_5"),
		haibao: this.cheats(10, 11, 6),
		yaling: this.works(18, 19, 7),
		shilijia: this.works(12, 20, 8),
		renshen: {
			...this.works(21, 22, 9),
			before: [show("nv/yan")],
			after: [hide("nv/yan"), meanwhile(wait(1.2), this.kneaded, wait(0.3), this.digsIn)],
		},
		shouji: this.cheats(13, 14, 10),
		niurougan: this.works(23, 24, 11),
	});
	protected override closing = [
		wait(0.4),
		this.kneaded,
		show("overflow"),
		// There is rice to be served where they lay.
		hide("fingers", "yaling stays", "shilijia stays"),
		start("nv", "4218_7"),
		say(15),
		wear("popo", "serves"),
		loop("nv", "droops"),
		say(25),
	];

	/** She takes it and kneads, and the old woman has a word to say. */
	private works(line: number, reply: number, number: number): ItemTableEntry {
		return right(line, `4218_${number}`, {
			reply,
			waits: "until the reply",
			begins: [hide("fingers", "nv/sticky")],
			rest: ["roumian", "idle"],
			after: [meanwhile(wait(1.2), this.kneaded, wait(0.3), this.digsIn)],
		});
	}

	/** The old woman is busy with something else, and the dough shrinks fast. */
	private cheats(line: number, reply: number, number: number, dozes = ""): ItemTableEntry {
		const away = dozes ? [loop("popo", dozes)] : [once("popo", "likai"), hide("popo")];
		const back = dozes
			? [loop("popo", "idle")]
			: [show("popo"), once("popo", "huilai"), loop("popo", "idle")];
		return right(line, `4218_${number}`, {
			begins: [hide("fingers", "nv/sticky")],
			rest: "idle",
			after: [
				...away,
				loop("nv", "roumian"),
				say(8),
				this.kneaded,
				wait(0.6),
				loop("nv", "idle"),
				show("fingers"),
				...back,
				this.besides(answer(reply)),
			],
		});
	}
}
