import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import {
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** He only comes when the others have gone. */
const LATECOMER = "xizhuangnan";
/** Where the first in line stands, the matchmaker, and where she stands to kick. */
const FRONT = { x: 186, y: -392, scaleX: 1.14, scaleY: 1.14 };
const HER_PLACE = { x: -310, y: -84, scale: 0.76 };
const NEXT_TO_HIM = { x: 34, y: -380, scale: 0.86 };

/** What makes her really angry: she sees to it herself that he goes. */
const KICKED_OUT: Cues = [
	moveTo("meipo", 0.3, NEXT_TO_HIM),
	loop("meipo", "kicks"),
	wait(0.3),
	sound("hit"),
	meanwhile(wait(0.3), moveTo("meipo", 0.4, HER_PLACE), loop("meipo", "idle")),
];

/** Ten men tell a woman ten lies, and each is found out by something small. */
export class Level4018 extends ItemTableFrame {
	protected override keeps = true;
	override line = [
		"paidui1",
		"paidui2",
		"paidui3",
		"paidui4",
		"paidui5",
		"paidui6",
		"paidui7",
		"paidui8",
		"paidui9",
		LATECOMER,
	];
	override readonly refusals = { "10zhaopian>paidui2": 33, "9shuipen>paidui6": 31, ">": 16 };
	config = itemTable("", {
		"2siwa": right(2, "out", { from: { figure: "paidui1", wears: "siwa" }, after: KICKED_OUT }),
		"3shouzhi": right(12, "out", this.turnOf(2)),
		"4jiu": right(3, "glad", this.turnOf(3)),
		"5haibao": right(4, "glad", this.turnOf(4)),
		"6shouji": right(5, "out", { ...this.turnOf(5), after: KICKED_OUT }),
		paidui6: right(6, "out", { ...this.turnOf(6), skin: "idle4018_7", after: KICKED_OUT }),
		"8hefan": right(7, "glad", this.turnOf(7)),
		"9shuipen": right(8, "out", { ...this.turnOf(8), skin: "idle4018_9", after: KICKED_OUT }),
		"10zhaopian": right(9, "out", this.turnOf(9)),
		"12gongzitiao": right(11, "out", this.turnOf(10)),
		// They talk themselves out of what is seen: it takes a proof.
		paidui8: remark(32, this.turnOf(8)),
		paidui9: remark(34, this.turnOf(9)),
	});
	protected override intro = [say(1), meanwhile(say(21))];
	protected override closing = [
		say(13),
		show("mao"),
		say(14),
		hide("mao"),
		moveTo("meipo", 0.4, { x: -190 }),
		moveTo("nvzhu", 0.4, { x: 80 }),
		loop("nvzhu", "takes"),
		say(15),
	];

	/** Each thing is meant for one of them. */
	private turnOf(place: number) {
		return { needs: place - 1 };
	}

	/** Most run away; others fly. Whoever came by the door goes by the door. */
	protected override leaves({ spineName, after }: ItemTableEntry): LineUp {
		if (after === KICKED_OUT) return { to: { x: 820, y: 60, angle: -80 }, goes: "flies", comes: "walks" };
		if (spineName === LATECOMER) return { to: { x: 50, y: 170, scaleX: 0.42, scaleY: 0.42 }, goes: "goes" };
		return super.leaves({});
	}

	/** The next one steps up, and boasts. */
	protected override between() {
		const boast = say(21 + this.count);
		if (this.line[0] !== LATECOMER) return [meanwhile(boast)];
		return [
			// Nobody is left between whom it lay.
			hide("haze", "nearer haze"),
			turn("door"),
			show(LATECOMER),
			loop(LATECOMER, "walks"),
			moveTo(LATECOMER, 1.2, FRONT),
			loop(LATECOMER, "idle"),
			boast,
		];
	}
}
