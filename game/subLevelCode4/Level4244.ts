import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	type Needs,
	right,
} from "../scripts/frames/give/itemTable";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	moveTo,
	now,
	say,
	show,
	showOnly,
	wait,
} from "../scripts/frames/shared/cues";

/** How many sit before the television with her. */
const OTHERS = 7;
/** The last of them goes first. */
const NAMES = Array.from({ length: OTHERS }, (_, i) => `ren${OTHERS - i}`);

/** Eight want to see the television, and a girl drives the others away, one after another, and at last herself. */
export class Level4244 extends ItemTableFrame {
	protected override intro = [say(1), wait(0.8), say(2)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("nv1", {
		zhizhuwang: right(3, "idle4244_2"),
		fengshan: right(4, "idle4244_3", { effID: 14 }),
		huojian: right(5, "idle4244_4", { effID: 15 }),
		danbaifen: right(6, "idle4244_5"),
		feng: right(7, "idle4244_6", { effID: 14 }),
		shuiguan: right(8, "idle4244_7"),
		hanbao: right(9, "idle4244_8", { effID: 16 }),
		xie: { ...does(hide("xie")), speakId: 20 },
		wazi: right(10, "idle4244_9", { appears: ["xie"], before: [hide("chou")] }),
		shitou: losing(11, "idle4244_10", { effID: 17, warns: 25, before: this.scolds("sui") }),
		dianxian: losing(12, "4244_11", { effID: 18, warns: 22, before: this.scolds("hei") }),
	});
	/** To whom the last thing was brought. */
	private chosen = "";
	protected override follows = [following(OTHERS, say(23))];
	protected override closing = [
		say(24),
		loop("nv1", "flees"),
		moveTo("nv1", 0.6, { x: 580 }),
		hide("nv1"),
		this.comes(),
		showOnly("dian_shi/xin_wen"),
		loop("nan", "4244_12"),
		say(13),
		loop("nan", "4244_13"),
		say(19),
	];
	protected override revive = [];

	protected override needsOf(row: string): Needs | undefined {
		const smells = this.given.has("xie") && !this.given.has("wazi");
		return smells && row !== "wazi" ? ["wazi"] : super.needsOf(row);
	}

	/** Whoever has smelled the sock can think of nothing else. */
	protected override notYetOf(): number {
		return 21;
	}

	override locigCommon(item: Node | null, nearest: Node | null, key: string, data = ""): void {
		this.chosen = (this.foremostUnder(item, NAMES) ?? nearest)?.name ?? "";
		super.locigCommon(item, nearest, key, data);
	}

	/** After each of her ideas somebody has had enough: whoever it was meant for, or else the one farthest from her. */
	protected override between(): Cues {
		const left = NAMES.filter((one) => this.thing(one)?.active);
		const one = left.find((name) => name === this.chosen) ?? left[0];
		return [loop(one, "flees"), moveTo(one, 0.6, { x: -560 }), hide(one)];
	}

	/** Her father looks what is the matter. */
	private comes(): Cue {
		return now(() => [show("nan"), loop("nan", "walk"), moveTo("nan", 0.6, { x: -70 })]);
	}

	/** Nobody sees anything any more, and the others are glad that it wasn't them. */
	private scolds(screen: string): Cues {
		return [
			showOnly(`dian_shi/${screen}`),
			wait(0.5),
			this.comes(),
			loop("nan", "idle_shibai"),
			now(() => NAMES.filter((one) => this.thing(one)?.active).map((one) => loop(one, "idle2"))),
		];
	}
}
