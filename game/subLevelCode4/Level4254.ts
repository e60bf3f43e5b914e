import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	BY,
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import {
	either,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";

/** What drives the neighbours away, from the first one on. */
const FEARS = ["siwa", "zhizhu", "gou", "tizi", "xiangjiaopi", "lajiao"];

/** Those who listen at a window; the last one stands at the door. */
const WINDOWS = ["nan1", "nan2", "nan3", "nan4", "nan5"];

/** What is before their windows when they have gone. */
const SHUTTERS = WINDOWS.map((_, i) => `shut${i + 1}`);

/** The cat can't sit still either. */
const POSES = 3;

/** He goes, and his window is shut. */
const leaves = (number: number) => ({
	after: [sound("door"), hide(`nan${number}`, `${FEARS[number - 1]} stays`), show(`shut${number}`)],
});

/** She tells her mother the secret of her hot pot on the telephone, and six neighbours listen in from all sides. */
export class Level4254 extends ItemTableFrame {
	/** What the cat on the ledge does at this second. */
	private pose = 1;
	/** Each of them tells what he would be afraid of. */
	override readonly refusals = {
		nv: 13,
		...Object.fromEntries([...WINDOWS, ...SHUTTERS].map((window) => [`chuizi${BY}${window}`, 17])),
		"fenbi>nan6": 20,
		"fenbi>sill6": 20,
		...Object.fromEntries(FEARS.map((_, i) => [`nan${i + 1}`, 31 + i])),
	};
	protected override intro = [say(1, 15)];
	/** When nearly all of them are gone, nothing has to be nailed up any more. */
	private readonly isBesieged = () => this.count < 6;
	config = itemTable("", {
		tizi: right(2, "idle3", { spineName: "nan4", ...leaves(4) }),
		zhizhu: right(3, "idle3", { spineName: "nan2", ...leaves(2) }),
		siwa: right(4, "idle3", { spineName: "nan1", ...leaves(1) }),
		xiangjiaopi: right(5, "idle3", { spineName: "nan5", ...leaves(5) }),
		lajiao: right(6, "idle3", { spineName: "nan6", ...leaves(6), appears: ["xiangjiaopi"] }),
		gou: right(7, "idle3", { spineName: "nan3", effID: 12, ...leaves(3) }),
		fenbi: right(10, "idle4", {
			spineName: "nv",
			begins: [show("chai")],
			before: [
				show("tuolaji"),
				sound("car"),
				meanwhile(moveTo("tuolaji", 2.5, { x: 560 }), hide("tuolaji")),
				// Nobody doubts any more that the house is pulled down.
				meanwhile(wait(1), sound("boom"), show("dong")),
			],
		}),
		// It rolls off the table.
		shitou: does(moveBy("shitou", 0.6, { x: -200, y: -30, angle: 120 }), hide("shitou")),
		yaoshi: {
			answerId: 0,
			speakId: 14,
			spineName: "nv",
			appears: ["shitou"],
			before: [sound("door"), hide("Touch/dianzuan"), show("suo")],
		},
		chuizi: losing(8, "idle5", {
			warns: 18,
			spineName: "nv",
			when: this.isBesieged,
		}),
		// They lie before the door.
		"dianzuan>shrimp": remark(29),
		dianzuan: losing(9, "idle6", {
			warns: 19,
			spineName: "nv",
			before: [sound("boom"), moveBy("sill6", 0.3, { y: -90, angle: -80 })],
		}),
	});
	protected override closing = [
		loop("nv", "phones"),
		say(41),
		hide("shrimp", "known6"),
		show("full dog"),
		loop("nv", "idle7"),
		say(11),
	];
	/** One of those who are still there sits down at her table. */
	protected override loss = [
		now(() => {
			const guest = FEARS.map((fear) => this.given.has(fear)).lastIndexOf(false) + 1;
			return guest ? [hide(`nan${guest}`, "shrimp"), show(`guest${guest}`), say(20 + guest)] : [];
		}),
	];
	/** Shutters don't keep anybody from listening, unless the house is to be pulled down. */
	protected override follows = [
		following(
			FEARS,
			either(() => !this.given.has("fenbi"), [say(40)]),
		),
	];
	protected override readonly asksFor = { fenbi: 16 };

	/** The window cracks on which she hammers. */
	override getAnswerId(row: string, target: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, target);
		return row === "chuizi" && target
			? { ...entry, before: [sound("boom"), show(`crack ${nameOf(target).replace("shut", "nan")}`)] }
			: entry;
	}

	protected override opening(): void {
		super.opening();
		this.every(1, () => {
			this.pose = (this.pose % POSES) + 1;
			this.perform([loop("reng", `idle${this.pose}`)]);
		});
	}
}
