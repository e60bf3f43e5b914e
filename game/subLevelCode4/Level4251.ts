import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hear,
	hearOut,
	hide,
	hurl,
	loop,
	meanwhile,
	moveTo,
	once,
	say,
	show,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** A wolf in granny's clothes wants to eat a girl, who gets less and less appetizing. */
export class Level4251 extends ItemTableFrame {
	override readonly refusals = {
		langwaipo: 17,
		waipo: 18,
		">cage": 18,
		">waipo": 18,
		">shitou": 19,
		">langwaipo": 21,
		">girl": 22,
	};
	protected override intro = [hearOut(13), wait(1), say(1)];
	config = itemTable("girl", {
		pinggai: right(2, "idle4251_2"),
		dengzhao: right(3, "idle4251_3"),
		shengcai: right(4, "idle4251_4", { before: [show("kudou")] }),
		qipao: right(5, "idle4251_5", { skin: "qipao" }),
		kudou: remark(20),
		xiezi: right(6, "idle4251_6", { appears: ["shengcai"], before: [hide("kudou")] }),
		book: right(7, "idle4251_7", { before: [wear("langwaipo", "book")] }),
		hongjiu: right(8, "idle4251_8", { appears: ["huabu"] }),
		zhizhu: right(9, "idle4251_9", { after: [start("girl", "4251_9", "idle")] }),
		hongshu: right(10, "idle4251_10", { appears: ["huabu"], before: [hear(15), wait(0.5)] }),
		chazi: right(11, ["4251_11", "idle4251_11"], {
			appears: 9,
			before: [show("11chazi")],
			rest: "idle4251_11",
		}),
		huabu: does(hide("huabu")),
		shitou: losing(16, undefined, {
			warns: 19,
			before: [
				start("girl", "throws", "idle"),
				hurl("flying", "girl", "13lie"),
				hide("flying"),
				show("13lie"),
				hearOut(14),
			],
		}),
	});
	protected override closing = [
		wait(1),
		loop("girl", "idle4251_12"),
		loop("langwaipo", "diets"),
		// Granny has taken her basket along.
		hide("waipo", "basket", "huabu", "Touch/shitou"),
		show("out"),
		// The joke is on him: his face is to be seen.
		moveTo("girl", 0.3, { x: -150 }),
		say(12),
		start("girl", "4251_12"),
		wait(1.8),
	];
	protected override loss = [
		wait(0.8),
		moveTo("girl", 0.3, { x: -150 }),
		loop("langwaipo", "idle4251_13"),
		loop("girl", "idle4251_13"),
	];
	protected override revive = [];

	/** Granny's own dress on her spoils the wolf's mood for good. */
	protected override idleOf(figure: string): string {
		return figure === "langwaipo" && this.given.has("qipao") ? "idle4251_5" : super.idleOf(figure);
	}

	/** With every item the wolf likes the look of her less. */
	protected override sceneOf(entry: ItemTableEntry): Cues {
		const disgust = [once("langwaipo", "shudders"), this.rest("langwaipo")];
		return [...(entry.isLose ? [] : [meanwhile(...disgust)]), ...super.sceneOf(entry)];
	}
}
