import type { Node } from "../../engine";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	opens,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	now,
	offGround,
	once,
	run,
	say,
	show,
	sound,
	swap,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** What isn't ready yet: who taps it hears what is missing. */
const wants = (line: number): ItemTableEntry => ({ answerId: 0, stays: true, speakId: line });

/** Two things that belong together make one that he can use. */
const joins = (...cues: Cues): ItemTableEntry => does(sound("yes"), ...cues);

/** He has three days for eight cities: seven things in front and five on his back, once that is turned to us. */
export class Level4172 extends MapStepFrame {
	override readonly refusals = {
		nz: 35,
		...Object.fromEntries(["battery", "thermos", "ribbon", "pin", "saw"].map((part) => [`${part}>nz`, 36])),
	};
	config = itemTable("nz", {
		camera: this.carries("front", "camera", 2, { appears: ["battery"] }),
		noodles: this.carries("front", "noodles", 3, { appears: ["thermos"] }),
		pillow: this.carries("front", "pillow", 4, { appears: ["ribbon"] }),
		map: this.carries("front", "map", 5, { appears: ["pin"] }),
		sunglasses: this.carries("front", "sunglasses", 6, { appears: ["suitcase"] }),
		shoes: this.carries("front", undefined, 7, { appears: ["suitcase"], skin: "runs" }),
		phone: this.carries("front", "phone", 8),
		nz: {
			stays: true,
			begins: [
				run(() => this.turns()),
				now(() => [this.isBack ? swap("nz/front", "nz/back") : swap("nz/back", "nz/front")]),
				this.rest("nz"),
			],
		},
		stool: this.carries("back", "stool", 9, { appears: ["saw"] }),
		umbrella: this.carries("back", "umbrella", 10),
		tent: this.carries("back", "tent", 11),
		raincoat: this.carries("back", "raincoat", 12, { appears: ["suitcase"] }),
		pot: this.carries("back", "pot", 13, { appears: ["cupboard"] }),
		battery: joins(hide("body")),
		towel: {
			...does(meanwhile(moveBy("towel", 0.3, { x: 110 }), hide("towel"))),
			needs: ["battery"],
			notYet: 37,
		},
		thermos: { ...joins(hide("cup")), appears: ["towel"] },
		ribbon: { ...joins(hide("cushion")), appears: ["box"] },
		pin: { ...joins(hide("paper")), appears: ["drawer"] },
		saw: { ...does(hear(16), meanwhile(once("tree", "shakes"), hide("tree"))), appears: ["toolbox"] },
		body: wants(31),
		cup: wants(32),
		paper: wants(33),
		cushion: wants(34),
		box: opens("box"),
		drawer: opens("drawer"),
		suitcase: opens("suitcase"),
		toolbox: opens("toolbox"),
		cupboard: opens("cupboard"),
		train: { answerId: 0, needs: 13, notYet: 14, speakId: 15 },
	});
	protected override follows = [
		this.remindsOf(3, "nz", 38),
		following(
			13,
			// Who has tapped it already needn't be told.
			now(() => (this.given.has("train") ? [] : [loop("train", "calls"), say(18)])),
		),
	];
	/** The train leaves, and he falls over with all that he has on him. */
	protected override closing = [
		now(() => (this.isBack ? [run(() => this.turns()), swap("nz/back", "nz/front"), this.rest("nz")] : [])),
		show("pack"),
		hear(17),
		// Its last window is still seen when he has fallen.
		meanwhile(moveBy("train", 6, { x: -500 })),
		wait(0.7),
		hear(20),
		loop("nz", "falls"),
		offGround("nz"),
		show("shade"),
		together(
			[moveBy("nz", 0.45, { x: 230, y: 60, angle: 78 })],
			[moveBy("pack", 0.45, { x: 230, y: 60, angle: 78 })],
		),
		say(19),
	];
	private isBack = false;
	/** Whether something hangs on him already. */
	private isLaden = false;

	/** He goes when the player sends him off, and not before. */
	protected override allRight(): boolean {
		return super.allRight() && this.given.has("train");
	}

	/** Whoever swipes across the room means him. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		return key === "around nz" ? "nz" : super.rowOf(key, taker, data);
	}

	/** He can be turned again and again; the first time is an answer. */
	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		return row === "nz" && this.isFound(8) ? { ...entry, answerId: 0 } : entry;
	}

	protected override idleOf(figure: string): string {
		if (figure !== "nz") return super.idleOf(figure);
		if (this.isBack) return "idle2";
		return this.isLaden ? "packed" : super.idleOf(figure);
	}

	private turns(): void {
		this.isBack = !this.isBack;
	}

	/** It belongs on one side of him, and can be put there while that side is turned to us. */
	private carries(
		side: "front" | "back",
		thing: string | undefined,
		line: number,
		more: ItemTableEntry = {},
	): ItemTableEntry {
		return right(line, undefined, {
			when: () => this.isBack === (side === "back"),
			before: [
				run(() => {
					this.isLaden = true;
				}),
				...(thing ? [show(`nz/${side}/${thing}`)] : []),
				this.rest("nz"),
			],
			...more,
		});
	}
}
