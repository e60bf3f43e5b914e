import { type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	hear,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveAll,
	say,
	show,
	showOnly,
	staysPut,
	turn,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** What she lacks, one thing after the other, each with her line about it, as far as others have to wait for it. */
const WISHES = {
	hat: 30,
	burger: 31,
	fan: 32,
	shade: 33,
	lemon: 34,
	scarf: 35,
	radio: 36,
	nv2: 20,
	belt: undefined,
	camera: undefined,
} as const;

/** What she gets on the way, and what is still not quite right. */
const wish = (key: string, lines: readonly number[], more: ItemTableEntry = {}): ItemTableEntry =>
	right(lines, key, { begins: [hide(`wishes/${key}`)], ...more });

/** Her travel companion says that anything is fine with her. It isn't: ten things must be put right on the road. */
export class Level4138 extends MapStepFrame {
	/** The whole car is in sight already. */
	protected override comesNear = false;
	protected override waits = true;
	protected override speakers = { driver: ["speaks", "idle"], nv2: ["speaks", "idle"] } as const;
	/** Half of what she needs is in the caravan, which is seen first. */
	protected override intro = [lookAt("camera"), wait(0.5), lookAt("car"), say(1), meanwhile(say(2))];
	override readonly refusals = { "hat>nv2": 24, nv2: 25 };
	config = itemTable("nv", {
		radio: right([3, 4], undefined, { begins: [loop("radio", "off"), hide("radio/notes", "wishes/radio")] }),
		hat: wish("hat", [5, 6], { skin: "hat" }),
		burger: wish("burger", [7, 8]),
		fan: wish("fan", [9]),
		shade: right(11, undefined, { before: [hide("wishes/shade", "wishes/hat"), turn("shade")] }),
		lemon: wish("lemon", [12], { appears: ["cooler"] }),
		scarf: wish("scarf", [13, 10], { skin: "scarf", from: { figure: "driver", wears: "scarf" } }),
		// Either of them can be taken to the other one.
		nv2: this.changesSeats,
		nv: { ...this.changesSeats, answerId: 8 },
		belt: right(16, undefined, {
			needs: 8,
			before: [hide("belt", "wishes/belt"), show("nv/belted")],
		}),
		camera: right(17, "poses", { needs: 8, before: [hide("camera", "wishes/camera"), hear(21)] }),
		cooler: opens("cooler"),
	});
	/** What brings the player to the seats. */
	protected override follows = [this.remindsOf(7, "nv2", 23)];
	protected override closing = [
		lookAt("nv2"),
		unseen(show("sea"), hide("rolls")),
		loop("nv", "tired"),
		say(22),
		say(18, 19),
	];

	private get changesSeats(): ItemTableEntry {
		return right([14, 15], undefined, {
			either: true,
			needs: 7,
			begins: [
				staysPut("nv", "nv2"),
				hide("wishes/nv2"),
				moveAll(0.5, { nv2: { x: -98 }, nv: { x: 116 }, wishes: { x: 86 } }),
			],
		});
	}

	/** The first thing that she still lacks. */
	private get next(): keyof typeof WISHES | undefined {
		const keys = Object.keys(WISHES) as (keyof typeof WISHES)[];
		return keys.find((key) => !this.given.has(key) && !(key === "nv2" && this.isFound(8)));
	}

	/** What comes too early waits for something that she names. */
	protected override notYetOf(): number | undefined {
		return this.next && WISHES[this.next];
	}

	/** Whoever is stuck sees what she thinks of. */
	protected override help(): void {
		super.help();
		if (this.next) this.helpWith(showOnly(`wishes/${this.next}`));
	}
}
