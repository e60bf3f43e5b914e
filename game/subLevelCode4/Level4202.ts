import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import {
	type Cue,
	either,
	hearOut,
	hide,
	hurry,
	loop,
	meanwhile,
	moveTo,
	now,
	once,
	relax,
	run,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";

/** With so many the dummy stands. */
const PARTS = 9;

/** The farmer looks round, and goes again. */
const comes = (then = "looks") => [show("nan1"), once("nan1", "come"), loop("nan1", then)];
const goes = [once("nan1", "go"), hide("nan1")];

/** A part of the dummy: it can be seen on it at once. */
const part = (name: string, line: number) =>
	right(line, `4202_${line - 1}`, { effID: 17, before: [show(`jia/${name}`)] });

/** While the farmer sleeps, a girl builds a dummy that shall work in her place. When it stands, she has five seconds to hide. */
export class Level4202 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	override refusals = { nan1: 31 };
	config = itemTable("nv", {
		zhusun: part("zhusun", 3),
		zhuzi: part("zhuzi", 4),
		daqitong: part("daqitong", 5),
		mutong: part("mutong", 6),
		hongshu: part("hongshu", 7),
		hongshuyezi: part("hongshuyezi", 8),
		qiuyin: part("qiuyin", 9),
		droplet: part("droplet", 10),
		qingwa: part("qingwa", 11),
		nvsheng: this.hides({ appears: ["alone"] }),
		// Whoever pulls at her means the same.
		nv: this.hides({ when: () => this.given.has("alone") }),
		chu_tou: remark(34),
		shouji: losing(19, "4202_13", {
			warns: 32,
			effID: 18,
			after: [loop("nv", "caught"), this.finds(20, 13)],
		}),
		qiqiuz: losing(12, "4202_12", {
			warns: 33,
			before: [show("jia/qiqiu"), wait(0.4), moveTo("jia", 1.2, { y: 1100 })],
			after: [this.finds(21, 21)],
		}),
	});
	protected override follows = [
		following(
			PARTS,
			// She no longer hides him.
			moveTo("nv", 0.3, { x: -30 }),
			loop("nan1", "wakes"),
			say(22),
			...goes,
			meanwhile(say(2)),
			hurry(8, loop("nv", "caught"), moveTo("nv", 0.3, { x: 40 }), ...comes(), say(13)),
			run(() => this.happened("alone")),
		),
	];
	protected override closing = [
		moveTo("jia", 0.4, { x: 165 }),
		...comes("praises"),
		// He stands by his best worker, right behind the haystack.
		moveTo("nan1", 0.6, { x: -95 }),
		say(14),
		show("jia/jiangpai"),
		sound("yes"),
		wait(0.8),
		...goes,
		show("nv"),
		moveTo("nv", 0.4, { x: -64, y: -250 }),
		loop("nv", "4202_11"),
		say(15),
	];
	protected override loss = [hearOut(16)];
	/** The farmer may have gone while she was being caught: now she has to hide. */
	protected override revive = [either(() => this.given.has("alone"), [meanwhile(say(2))])];

	private hides(more: ItemTableEntry): ItemTableEntry {
		return right(undefined, undefined, {
			answerId: PARTS + 1,
			either: true,
			before: [relax, moveTo("nv", 0.4, { y: -420 }), hide("nv")],
			...more,
		});
	}

	/** The farmer wakes up, or he comes back from his drink. */
	private finds(woken: number, back: number): Cue {
		return now(() => [
			moveTo("nv", 0.3, { x: 40 }),
			...(this.has(PARTS) ? [...comes(), say(back)] : [loop("nan1", "looks"), say(woken)]),
		]);
	}
}
