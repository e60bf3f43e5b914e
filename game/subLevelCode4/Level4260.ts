import { type Node, Sprite } from "../../engine";
import { PropStrip } from "../scripts/frames/find/PropStrip";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type Following,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
	tool,
} from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import {
	aside,
	type Cues,
	either,
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveTo,
	now,
	run,
	say,
	show,
	sound,
	start,
	swap,
	turn,
	unseen,
	wait,
	write,
} from "../scripts/frames/shared/cues";

const HITS = 20;

/** What can be photographed in the office, and what in the kitchen. */
const [OFFICE, KITCHEN] = [
	["liaobao", "yinhangka", "huishouzhan"],
	["xiangzi", "longxia", "chushi"],
];
const PROOF = [...OFFICE, ...KITCHEN];

/** A reporter looks for proof in the office of a famous soup, and in its kitchen, is caught, and has to get out by the window. */
export class Level4260 extends ItemTableFrame {
	protected override total = 7;
	override readonly refusals = Object.fromEntries(PROOF.map((name) => [name, 32]));
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("nv", {
		zhao_pai: { ...does(say(25)), stays: true },
		// She may take a picture of it, but it proves nothing.
		gaoshi: { ...does(sound("camera"), hide("gaoshi"), say(23)), spineAnim: "idle2_paizhao" },
		// Whoever presses twice meant the drawer, and not what lies in it.
		chouti: { ...does(aside("latch"), wait(0.5), turn("chouti"), show("liaobao")), spineName: "chouti" },
		liaobao: this.photo(1, 7),
		yinhangka: this.photo(2, 8),
		diannao: does(aside("latch"), show("screen")),
		desktop: remark(31),
		huishouzhan: this.photo(3, 9, hide("screen")),
		xiangzi: this.photo(4, 11),
		longxia: this.photo(5, 12),
		chushi: this.photo(6, 13),
		guo2: remark(30),
		xiang_ji: { ...tool(), from: { figure: "nv", full: "idle", empty: "idle2" } },
		men: { ...does(inTheDark(swap("pic2", "pic3"))), stays: true },
		men3: { ...does(inTheDark(swap("pic3", "pic2"))), stays: true },
		da1: losing(16, undefined, { needs: 6 }),
		da2: losing(17, undefined, { needs: 6 }),
		da3: losing(18, undefined, { needs: 6 }),
		nv: {
			...does(
				hide("da"),
				loop("nv", "runs"),
				say(19),
				inTheDark(
					hide("pic2", "laoban"),
					show("chuanghu"),
					moveTo("nv", 0.01, { x: -245, y: -440 }),
					loop("nv", "waits"),
				),
				meanwhile(say(24)),
			),
			needs: 6,
			notYet: 6,
		},
		boli: { answerId: 0, stays: true, needs: ["nv"], before: [now(() => this.hit())] },
	});
	protected override intro = [say(1), say(2), inTheDark(swap("pic1", "pic2"), show("zhengju")), say(3)];
	protected override follows = [
		this.sendsTo(27, OFFICE),
		this.sendsTo(28, KITCHEN),
		following(
			6,
			hide("Touch/xiang_ji"),
			inTheDark(
				hide("pic3", "men", "yinhangka", "gaoshi", "zhao_pai", "zhengju", "diannao"),
				show("pic2"),
				moveTo("nv", 0.01, { x: -185 }),
			),
			// Somebody warns her, too late.
			loop("nv", "shocked"),
			show("shouji"),
			wait(0.6),
			show("shouji/1"),
			wait(1.5),
			show("shouji/2"),
			wait(1.5),
			hide("shouji"),
			show("laoban"),
			// She may have run off before he has asked.
			meanwhile(
				say(14),
				either(
					() => !this.given.has("nv"),
					[loop("nv", "runs"), say(15), either(() => !this.given.has("nv"), [show("da")])],
				),
			),
		),
	];
	protected override closing = [
		hide("cracks"),
		loop("chuanghu", "broken"),
		wait(0.6),
		unseen(
			hide("chuanghu"),
			show("wai_mian", "laoban", "qiang"),
			moveTo("laoban", 0.01, { x: 150, y: -86 }),
			moveTo("nv", 0.01, { x: -190, y: -330, scale: 1 }),
			loop("nv", "cheers"),
		),
		say(20),
		loop("laoban", "begs"),
		say(21),
	];
	protected override loss = [loop("laoban", "4260_17"), say(22)];
	/** She still wants to be gone. */
	protected override revive = [loop("laoban", "idle"), meanwhile(say(15))];
	private hits = 0;
	/** How much proof she has. */
	private kept = 0;

	/** She takes a picture of whatever her camera is brought to. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		return key === "xiang_ji" && taker ? nameOf(taker) : super.rowOf(key, taker, data);
	}

	/** One of the rooms has nothing more to show. */
	private sendsTo(line: number, done: readonly string[]): Following {
		return following(
			done,
			either(() => this.count < 6, [meanwhile(say(line))]),
		);
	}

	/** She takes a picture of it. */
	private photo(answerId: number, line: number, ...after: Cues): ItemTableEntry {
		const keep = run(() => this.keep(answerId));
		return right(line, "idle2_paizhao", { answerId, before: [sound("camera"), keep], after });
	}

	/** What proves something flies into the next free place. */
	private keep(answerId: number): void {
		const names = [PROOF[answerId - 1], `zhengju/${answerId}`, `zhengju/place${++this.kept}`];
		const [found, proof, place] = names.map((name) => this.thing(name));
		if (!found || !proof || !place) return;
		proof.position = place.position;
		const arrive = () => {
			proof.active = true;
		};
		const picture = proof.getBeneath(Sprite)?.picture ?? null;
		new PropStrip(this.node).showGetAndFly(found, place, picture, arrive);
	}

	/** The window holds out for twenty hits. */
	private hit(): Cues {
		this.hits++;
		const left = 100 - (100 / HITS) * this.hits;
		if (this.hits === HITS) this.updateTipsArray(7);
		return [
			sound("hit"),
			start("chuanghu", "shakes", "idle"),
			start("nv", "hits", "waits"),
			meanwhile(moveTo("strength", 0.2, { scaleX: Math.max(0, left) / 100 })),
			write("xuetiao", `血量：${Math.max(0, left)}/100`),
			...(this.hits % 6 ? [] : [show(`cracks/${this.hits / 6}`)]),
		];
	}
}
