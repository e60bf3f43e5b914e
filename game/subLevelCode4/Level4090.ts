import {
	does,
	type ItemTableEntry,
	itemTable,
	losing,
	opens,
	remark,
	right,
	tool,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	closeView,
	hear,
	hide,
	keepInSight,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	now,
	openView,
	say,
	wear,
} from "../scripts/frames/shared/cues";

/** What grandmother answers, the softer the more has been done. */
const SOFTER = 30;

/** He has forgotten their wedding day. Ten things, for her or for him to do, make her less and less cross. */
export class Level4090 extends MapStepFrame {
	protected override waits = true;
	config = itemTable("gz", {
		hzp: this.pleases(2, { spineAnim: "gets hzp", appears: ["ribbon"] }),
		jian_pan: this.pleases(4, { spineName: "nz", spineAnim: "4090_3" }),
		apron: this.pleases(16, { spineName: "nz", skin: "apron", appears: ["yi_gui"] }),
		xiadan: this.pleases(5, { spineName: "nz", spineAnim: "speak", begins: [closeView("menu")] }),
		money: this.pleases(17, {
			spineName: "nz",
			spineAnim: "4090_15",
			appears: ["hsz"],
			begins: [hide("money")],
			waits: false,
		}),
		milk: this.pleases(6, { spineAnim: "gets milk", appears: ["chuizi"] }),
		broom: this.pleases(7, { spineName: "nz", spineAnim: "gets broom" }),
		letter: this.pleases(8, {
			spineName: "nz",
			spineAnim: "gets letter",
			from: { figure: "nz", wears: "letter" },
			appears: ["koudai"],
		}),
		flower: this.pleases(15, { spineAnim: "gets flower", appears: ["shuihu"] }),
		map: this.pleases(9, { spineName: "nz", spineAnim: "gets map" }),
		scale: losing(11, "furious", { warns: 44 }),
		tv: losing(12, "furious", { warns: 45, begins: [loop("tv", "idle2")] }),
		lihe: losing(13, "furious", { warns: 23 }),
		// Last year's present, which nobody wants back.
		frog: { answerId: 0, when: () => false },
		date: remark(22),
		order: { ...tool(openView("menu")), when: () => !this.given.has("xiadan") },
		hangUp: tool(closeView("menu")),
		ribbon: does(hide("lihe")),
		yi_gui: opens("yi_gui"),
		koudai: does(hide("koudai"), wear("nz", "emptied"), meanwhile(say(49))),
		hsz: does(moveBy("hsz", 0.3, { x: 120 })),
		chuizi: does(hear(18), hide("coconut")),
		shuihu: { ...does(loop("pen", "idle2")), stays: true, when: () => !this.given.has("shuihu") },
	});
	/** She has not forgotten last year: a closed box, her weight, and football. */
	protected override intro = [say(1, 21)];
	protected override readonly asksFor = { hzp: 50 };
	/** Some gifts are work, and not for her. */
	override readonly refusals = {
		gz: [41, 42],
		"chuizi>gz": 51,
		"shuihu>gz": 43,
		"frog>gz": 47,
		"frog>nz": 48,
		"lihe>nz": 46,
	};
	protected override closing = [
		lookAt("gz"),
		loop("gz", "idle2"),
		say(14),
		loop("nz", "idle2"),
		say(19),
		loop("gz", "furious"),
		say(20),
	];

	/** Where the player looks stays as it is, unless he would miss what she says. */
	private pleases(line: number, { begins = [], ...more }: ItemTableEntry): ItemTableEntry {
		return right(line, undefined, {
			begins: [...begins, keepInSight("gz")],
			after: [
				now(() => {
					const mood = this.count < 4 ? "idle" : this.count < 8 ? "milder" : "idle2";
					return [loop("gz", `heng ${mood}`), say(SOFTER + this.count), loop("gz", mood)];
				}),
			],
			...more,
		});
	}
}
