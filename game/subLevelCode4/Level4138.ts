import { type ItemTableEntry, itemTable, opens, reminding, right } from "../scripts/frames/give/itemTable";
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
	turn,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** What she lacks, one thing after the other. */
const WISHES = ["hat", "burger", "fan", "shade", "lemon", "scarf", "radio", "nv2", "belt", "camera"];

/** What she gets on the way, and what is still not quite right. */
const wish = (key: string, lines: readonly number[], more: ItemTableEntry = {}): ItemTableEntry =>
	right(lines, key, { begins: [hide(`wishes/${key}`)], ...more });

/** Her travel companion says that anything is fine with her. It isn't: ten things must be put right on the road. */
export class Level4138 extends MapStepFrame {
	/** The whole car is in sight already. */
	protected comesNear = false;
	protected waits = true;
	protected speakers = { driver: ["speaks", "idle"], nv2: ["speaks", "idle"] } as const;
	/** Half of what she needs is in the caravan, which is seen first. */
	protected intro = [lookAt("camera"), wait(0.5), lookAt("car"), say(1), meanwhile(say(2))];
	readonly refusals = { "hat>nv2": 24, nv2: 25 };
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
			notYet: 20,
			before: [hide("belt", "wishes/belt"), show("nv/belted")],
		}),
		camera: right(17, "poses", { needs: 8, notYet: 20, before: [hide("camera", "wishes/camera"), hear(21)] }),
		cooler: opens("cooler"),
	});
	/** What brings the player to the seats. */
	protected follows = [reminding(7, say(23))];
	protected closing = [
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
			notYet: 26,
			begins: [hide("wishes/nv2"), moveAll(0.5, { nv2: { x: -80 }, nv: { x: 116 }, wishes: { x: 86 } })],
		});
	}

	/** Whoever is stuck sees what she thinks of. */
	protected help(): void {
		super.help();
		const next = WISHES.find((key) => !this.given.has(key) && !(key === "nv2" && this.isFound(8)));
		if (next) this.helpWith(showOnly(`wishes/${next}`));
	}
}
