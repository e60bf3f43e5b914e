import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	aside,
	type Cue,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	takeOff,
	unseen,
	wear,
} from "../scripts/frames/shared/cues";

const WOMEN = Array.from({ length: 10 }, (_, i) => `nv${i}`);
/** Where each of them spins off to. */
const AWAY = [260, -180, 420, -40, 540, 120, -260, 340, 60, 480];

const ALL_AT_HIM = [...WOMEN.map((one) => loop(one, "pounces")), loop("nan", "tickled")];

/** Somebody has his feet rubbed, falls asleep, and dreams of ten who all want to rub them. */
export class Level4187 extends ItemTableFrame {
	/** Whoever is offered something right takes it, and is gone. */
	config = itemTable("", {
		lajiao: this.drivesOff(4, 3, { before: [loop("nan", "burns")] }),
		ziqian: this.drivesOff(5, 4),
		honshu: this.drivesOff([7, 8], 6, { effID: 1001, before: [loop("nan", "eats")] }),
		shuaige: this.drivesOff(9, 7),
		jingzi: this.drivesOff(10, 8),
		shizhong: this.drivesOff(11, 9),
		shouhuan: this.drivesOff(12, 10, {
			from: { figure: "nan", wears: "shou_zhuo" },
			appears: ["gebo"],
		}),
		hua: this.drivesOff(13, 11),
		hulu: this.drivesOff([14, 18], 12, {
			from: { figure: "nan", wears: "hu_lu" },
			appears: ["bozi"],
			before: [loop("nan", "calls")],
		}),
		xianhua: this.drivesOff(15, 13),
		// What he has on him is under the towels.
		gebo: does(aside("rustle"), takeOff("nan", "hand_towel"), hide("gebo")),
		bozi: does(aside("rustle"), takeOff("nan", "neck_towel"), hide("bozi")),
		szj: losing(3, "4187_2", { warns: 23, before: ALL_AT_HIM }),
		zhiqian: losing(6, "4187_5", { warns: 24, before: ALL_AT_HIM }),
	});
	protected override intro = [
		wear("nan", "hand_towel"),
		wear("nan", "neck_towel"),
		loop("nan", "dozes"),
		loop("nv0", "kneads"),
		say(1),
		unseen(show(...WOMEN, "qj"), loop("nv0", "idle"), loop("nan", "idle")),
		meanwhile(say(2)),
	];
	protected override closing = [
		unseen(
			hide("qj"),
			show("nv0"),
			now(() => [moveTo("nv0", 0, this.home)]),
			loop("nv0", "kneads"),
			loop("nan", "dozes"),
		),
		say(16),
		loop("nan", "wakes"),
		say(17),
	];
	/** He has forgotten what he wears. */
	protected override readonly asksFor = { hulu: 25, shouhuan: 26 };
	protected override revive = [];
	/** She who stands behind him would stand on his head. */
	protected override stepsForward = false;
	private home = {};

	protected override opening(): void {
		const { x = 0, y = 0, scale = 1 } = this.thing("nv0") ?? {};
		this.home = { x, y, scale, angle: 0 };
		super.opening();
	}

	/** What is held out to nobody in particular goes to the first one who is still there. */
	override locigCommon(item: Node | null, target: Node | null, key: string, data = ""): void {
		const isHers = !!target && WOMEN.includes(target.name);
		const first = WOMEN.map((name) => this.thing(name)).find((one) => one?.active) ?? null;
		super.locigCommon(item, isHers ? target : first, key, data);
	}

	private drivesOff(
		lines: ItemTableEntry["speakId"],
		number: number,
		more: ItemTableEntry = {},
	): ItemTableEntry {
		return right(lines, `4187_${number}`, {
			...more,
			after: [now(() => [spinsOff(this.player), hide(this.player)]), this.rest("nan")],
		});
	}
}

/** She gets smaller and smaller, as one does in dreams. */
function spinsOff(who: string): Cue {
	const number = WOMEN.indexOf(who);
	return moveTo(who, 0.6, { x: AWAY[number], y: AWAY[(number + 3) % 10], scale: 0, angle: 720 });
}
