import {
	does,
	type ItemTableEntry,
	itemTable,
	landingOf,
	opens,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cue,
	hide,
	lookAt,
	loop,
	moveBy,
	moveTo,
	now,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** How far the goose goes back for each good idea. */
const STEP = 42;

/** She does nothing before her head is safe and her mother has been asked, and says so. */
const CALM = { needs: ["pot", "phone"], notYet: [30, 31] };

/** A goose has come in, and she stands on a chair: a pot, a telephone and ten things of the flat get it out again. */
export class Level4075 extends MapStepFrame {
	protected override waits = true;
	config = itemTable("nz", {
		pot: right(2, "idle2", { skin: "pot", after: [this.goesBack()] }),
		phone: right([3, 4], "idle3", {
			appears: ["bao"],
			after: [lookAt("goose"), say(5), this.goesBack()],
		}),
		tv: this.scares(7, loop("tv", "idle2")),
		radio: this.scares(9, loop("radio", "idle2")),
		robot: this.scares(11, moveBy("robot", 0.6, { x: -120 })),
		mirror: this.scares(12, loop("mirror", "idle2")),
		umbrella: this.scares(14, loop("umbrella", "idle2")),
		book: this.scares(16, loop("book", "idle2")),
		broom: right([17, 18], "4075_10", {
			...CALM,
			begins: [hide(landingOf("broom"))],
			before: [hide("vase")],
			after: [show(landingOf("broom")), this.goesBack()],
		}),
		coat: { ...this.scares(19, loop("coat", "idle2")), appears: ["gui_zi"] },
		curtain: this.scares(21, hide("curtain")),
		clock: this.scares(23, loop("clock", "idle2")),
		corn: this.amuses(25),
		vase: this.amuses(26),
		sofa: this.amuses(27),
		slippers: remark(35),
		bao: { ...does(), needs: ["pot"], notYet: 30 },
		gui_zi: { ...opens("gui_zi"), ...CALM },
	});
	protected override follows = [this.remindsOf(["pot"], "phone", 34), this.remindsOf(0, "pot", 33)];
	protected override closing = [
		moveTo("goose", 0.8, { x: -900 }),
		hide("slippers"),
		lookAt("nz"),
		moveTo("nz", 0.4, { x: 60, y: -350 }),
		loop("nz", "idle4"),
		say(28, 29),
		moveTo("goose", 0, { x: -630, y: -380 }),
		show("on its feet"),
		loop("goose", "calm"),
		lookAt("goose"),
		say(32),
	];

	private goesBack() {
		return now(() => [moveTo("goose", 0.4, { x: -60 - this.count * STEP })]);
	}

	/** Something that the goose can't bear: first one sees what it is, and then the goose. */
	private scares(line: number, shows: Cue): ItemTableEntry {
		return right(line, "scared", {
			spineName: "goose",
			...CALM,
			begins: [shows, wait(0.5), lookAt("goose")],
			after: [this.goesBack()],
		});
	}

	/** Something that it likes: it changes nothing. */
	private amuses(line: number): ItemTableEntry {
		const likes = { spineName: "goose", ...CALM, begins: [lookAt("goose")] };
		return { ...right(line, "pleased", likes), answerId: 0 };
	}
}
