/*
 * Each load given to the man is shown on him, and then his pose and the motions of all he carries
 * are chosen anew from the count and the things given. The bar comes first, since the loads need
 * it. Fruits are merged with each other on the way, and each merger leaves a mark that opens the
 * next, up to a melon that can be hung on him too. The closing lifts him and the whole load as
 * one.
 */
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { RectSceneFrame } from "../scripts/frames/give/RectSceneFrame";
import {
	type Cue,
	hide,
	inTheDark,
	loop,
	moveBy,
	moveOnto,
	moveTo,
	now,
	offGround,
	run,
	say,
	show,
	sound,
	swap,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** What hangs and lies on him, by the things that are given. */
const LOADS: Readonly<Record<string, string>> = {
	tietong: "3tietong",
	ganglin: "4gangling",
	luntai: "5luntai",
	dianshan: "6dianshan",
	chouxie: "8xie",
	liuxingchui: "9liuxngchui",
	shitou: "10shitou",
	yaling: "11yaling",
	xigua: "12xigua",
	gou: "13gou",
};

/** A father shows his son how strong he is, and is given more and more to carry. */
export class Level4065 extends RectSceneFrame {
	/**
	 * Fruits work in both directions: either chengzi on the other gives hamigua2, and that with
	 * hamigua gives xigua. The marks in needs, appears and until must match the text that merges
	 * builds, letter for letter.
	 */
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("nan", {
		tiegan: right(2, undefined, { before: [show("2tiegan"), this.strains] }),
		tietong: this.load("tietong", 11),
		ganglin: this.load("ganglin", 12),
		luntai: this.load("luntai", 13),
		dianshan: this.load("dianshan", 14),
		shuitong: right(undefined, undefined, {
			reply: 15,
			needs: ["tiegan", "tietong"],
			notYet: [21, 22],
			waits: "until the reply",
			before: [show("7daoshui"), sound("4065_7"), wait(1.5), hide("7daoshui"), this.strains],
		}),
		chouxie: this.load("chouxie", 16),
		liuxingchui: this.load("liuxingchui", 17),
		chuanlian: does(hide("chuanlian")),
		shitou: this.load("shitou", 18, { appears: ["chuanlian"] }),
		yaling: this.load("yaling", 19),
		chengzi1: this.merges("chengzi", "hamigua2"),
		chengzi: this.merges("chengzi1", "hamigua2"),
		hamigua: this.merges("hamigua2", "xigua", { needs: ["hamigua2 is there"], notYet: 23 }),
		hamigua2: this.merges("hamigua", "xigua", {
			appears: ["hamigua2 is there"],
			until: ["xigua is there"],
		}),
		xigua: this.load("xigua", 20, { appears: ["xigua is there"] }),
		gou: this.load("gou", 24, { appears: ["chuanlian"] }),
	});
	override readonly refusals = {
		...Object.fromEntries(
			["chengzi", "chengzi1", "hamigua", "hamigua2"].map((fruit) => [`${fruit}>nan`, 25]),
		),
		boy: 26,
		"chengzi>weiC": 27,
		"chengzi1>weiC": 27,
	};
	protected override readonly endsAsFilm = true;
	/**
	 * The shift is relative and the same 196 for him, the bar and every value of LOADS, so the
	 * pieces keep their places on him. A load missing from LOADS would stay behind in the air.
	 */
	protected override closing = [
		say(4),
		inTheDark(
			// It is a film now.
			run(() => this.layerScript && (this.layerScript.node.active = false)),
			show("bg2", "door1"),
			moveTo("boy", 0, { x: -290 }),
		),
		wait(0.3),
		sound("4028_12"),
		swap("door1", "door2"),
		show("nan2"),
		say(5),
		say(6),
		show("nv"),
		moveTo("nv", 0.7, { x: 30 }),
		loop("nv", "lifts"),
		offGround("nan"),
		together(...["nan", "2tiegan", ...Object.values(LOADS)].map((one) => [moveBy(one, 0.5, { y: 196 })])),
		loop("nan", "gapes"),
		say(7),
		say(8),
	];

	/** Nothing can be hung on him before the bar. */
	private load(what: string, line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		// The extras are spread last, so a key in them replaces the default: a needs passed here
		// would drop the bar unless it names it again.
		return right(line, undefined, {
			needs: ["tiegan"],
			notYet: 21,
			before: [show(LOADS[what]), this.strains],
			...more,
		});
	}

	/** A fruit is put to another one: where that lay, there is a larger one now. */
	private merges(other: string, larger: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		// The larger fruit is moved in no time to where the other lies before that one is hidden,
		// and the mark is set only after both.
		return {
			...does(
				now(() => [moveOnto(this.pathOf(larger), this.pathOf(other), 0), hide(this.pathOf(other))]),
				run(() => this.happened(`${larger} is there`)),
			),
			spineName: "",
			...more,
		};
	}

	/** The more he carries, the harder it is. */
	private get strains(): Cue {
		// Load motions carry no number at the first stage, but his own do: idle beside
		// idle_jutie1. With a count of 4 and water in the tietong, he gets idle_jutie2, the
		// tietong idle2_2 and the other loads idle2.
		return now(() => {
			const stage = this.strain === 1 ? "" : this.strain;
			const hung = Object.keys(LOADS).filter((one) => this.given.has(one));
			const full = (one: string) => (one === "tietong" && this.given.has("shuitong") ? "_2" : "");
			return [
				loop("nan", this.idleOf("nan")),
				...hung.map((one) => loop(LOADS[one], `idle${stage}${full(one)}`)),
			];
		});
	}

	/**
	 * One stage serves both him and his loads, so they change together: 1 up to a count of 2, 2
	 * from 3 to 6, 3 from 7 on.
	 */
	private get strain(): number {
		return this.count < 3 ? 1 : this.count < 7 ? 2 : 3;
	}

	protected override idleOf(figure: string): string {
		return figure === "nan" && this.given.has("tiegan") ? `idle_jutie${this.strain}` : super.idleOf(figure);
	}
}
