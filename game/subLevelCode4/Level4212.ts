import type { Node, Running } from "../../engine";
import { tween } from "../../engine";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	either,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	run,
	say,
	saying,
	show,
	together,
	wait,
	wear,
	write,
} from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

/** How high the speed is after so many answers. */
const speedAfter = (answers: number) => `当前车速：${100 - answers * 10}`;
/** Whatever drives off when nothing stops the truck any more. */
const TRUCK = [
	...["wind", "che", "nz", "girl", "lever", "cab", "helm", "blindfold", "phone", "glovebox", "shade"],
	...[
		"board",
		"wiper",
		"chute",
		"sail",
		"knitting",
		"tank",
		"leak",
		"dropped",
		"sticky",
		"pair",
		"red pecks",
		"blue pecks",
	],
];
/** The birds, and how far they fly to either side. */
const BIRDS: Readonly<Record<string, number>> = { blue: 290, red: -290 };

/** The answer of the birds. */
const BIRDS_ID = 8;

/** Two birds in love push against the truck. */
const BOTH_PUSH = { spineName: "", either: true, before: [hide("red"), show("pair")] };

/** Honey that runs down to the accelerator. */
const STICKS = losing([16], undefined, { warns: 32, begins: [hear(20)] });

/** A learner's brakes are gone. Ten things slow his truck down, and one calms the examiner. */
export class Level4212 extends MapStepFrame {
	protected override progress = "rolls";
	protected override speakers = { girl: ["speaks", "idle"] } as const;
	protected override intro = [say(1, 2)];
	config = itemTable("", {
		bucket: right(3, undefined, { spineName: "che", waits: 1.5, before: [show("leak")] }),
		phone: right([4, 5], "calls", { spineName: "nz", appears: ["glovebox"], begins: [hide("phone")] }),
		blindfold: right(6, undefined, { begins: [hide("blindfold"), loop("nz", "idle2")] }),
		coat: right(7, undefined, {
			spineName: "che",
			from: { figure: "girl", wears: "coat" },
			waits: 1,
			before: [show("sail")],
		}),
		anchor: right(8, undefined, { spineName: "che", waits: 1, before: [hear(19), show("dropped")] }),
		honey: right(9, undefined, { spineName: "road", waits: 1, before: [hear(21), show("sticky")] }),
		"honey>cab": STICKS,
		"honey>bed": STICKS,
		shade: right(undefined, undefined, {
			spineName: "girl",
			begins: [moveBy("shade", 0.2, { y: -50 }), hide("shade"), saying("girl", "sneezes", 10)],
		}),
		"red>wiper": right(11, undefined, {
			...BOTH_PUSH,
			safeAfter: ["pair"],
			warns: 28,
			early: [hide("red"), show("red pecks"), say(15)],
		}),
		lever: right(undefined, undefined, {
			spineName: "girl",
			begins: [moveBy("lever", 0.3, { y: -36 }), saying("girl", "shocked", 12)],
		}),
		yarn: {
			appears: ["blindfold"],
			answerId: 0,
			spineName: "girl",
			spineAnim: "knits",
			speakId: 26,
			needs: 9,
			notYet: 13,
		},
		parachute: right(14, undefined, {
			spineName: "che",
			waits: true,
			appears: ["yarn"],
			before: [show("chute")],
		}),
		tea: right(18, "calm", { spineName: "girl", needs: 10, notYet: 24 }),
		load: remark(34),
		tank: remark(41, { when: () => !this.given.has("bucket") }),
		glovebox: does(hide("glovebox")),
		"blue>red": this.joins(),
		"red>blue": this.joins(),
		"blue>wiper": losing([15], undefined, { warns: 28, begins: [hide("blue"), show("blue pecks")] }),
		// Two of them stop it wherever they push.
		red: right(11, undefined, { ...BOTH_PUSH, answerId: BIRDS_ID, needs: ["pair"], notYet: 28 }),
	});
	override readonly refusals = {
		"honey>": 27,
		"blue>": 28,
		"coat>girl": 39,
		"coat>": 40,
		"yarn>nz": 31,
		"yarn>che": 30,
		"yarn>cab": 30,
		"yarn>road": 30,
	};
	/** Nobody thinks of birds by himself when brakes are wanted. */
	private readonly asksBirds = either(
		() => this.isFound(BIRDS_ID) || this.given.has("pair"),
		[],
		[meanwhile(say(33))],
	);
	protected override follows = [
		reminding(5, this.asksBirds),
		following(7, hide("wind")),
		reminding(8, this.asksBirds),
		following(10, say(17)),
		// What belongs to the truck is easily overlooked.
		this.remindsOf(8, "phone", 35),
		this.remindsOf(8, "coat", 38),
		this.remindsOf(8, "shade", 36),
		this.remindsOf(8, "lever", 37),
	];
	protected override closing = [loop("nz", "faints"), say(25), loop("girl", "speaks")];
	protected override loss = [
		write("lb_speed", "当前车速：200"),
		hear(22),
		loop("nz", "faints"),
		loop("girl", "shocked"),
		wait(0.6),
		together(...TRUCK.map((part) => [moveBy(part, 0.9, { x: -1100 })])),
		show("left"),
	];
	private readonly flights = new Map<string, Running>();

	protected override opening(): void {
		super.opening();
		for (const bird of Object.keys(BIRDS)) this.fly(bird);
	}

	/** Each brake is seen at once on the speedometer. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.perform([write("lb_speed", speedAfter(Math.min(this.count, 10)))]);
	}

	/** A bird that is held doesn't fly; let go, it goes on. */
	override holdCall(event: TouchLike, data: string): void {
		const bird = touchedNode(event)?.name ?? "";
		if (!(bird in BIRDS)) super.holdCall(event, data);
		else if (data === "0") this.flights.get(bird)?.stop();
		else this.after(0.1, () => this.fly(bird));
	}

	/** To and fro over the road, always with the beak in front. */
	private fly(bird: string): void {
		const node = this.mapNode.find(bird);
		if (!node) return;
		this.flights.get(bird)?.stop();
		const to = (x: number) =>
			tween(node)
				.call(() => face(node, x))
				.to(3, { x });
		this.flights.set(
			bird,
			tween(node)
				.forever(to(BIRDS[bird]).then(to(-BIRDS[bird])))
				.start(),
		);
	}

	/** Two birds are strong enough together. */
	private joins(): ItemTableEntry {
		return {
			answerId: 0,
			before: [hide("blue"), wear("red", "pair"), run(() => this.happened("pair"))],
			speakId: 29,
		};
	}
}

/** Birds are drawn with the beak to the left. */
function face(node: Node, x: number): void {
	node.scaleX = Math.abs(node.scaleX) * (x > node.x ? -1 : 1);
}
