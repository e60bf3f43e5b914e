import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	hear,
	loop,
	moveBy,
	moveTo,
	once,
	run,
	say,
	show,
	together,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";

/** The right picture of each scene, from 0. */
const RIGHT = [0, 2, 1, 2, 2, null];

const lifted = (name: string) => [moveBy(name, 0.6, { y: 150 }), moveBy(name, 0.5, { y: -150 })];

/** What the right thing does on each page. */
const EFFECTS: readonly Cues[] = [
	[wear("nan", "shod"), wear("nz", "shod")],
	[once("s2", "8043_gone")],
	[once("s3", "8043_gone")],
	[together(lifted("nan"), lifted("nz")), once("s4", "8043_gone")],
	[wear("s5", "housed")],
];

/** What a wrong thing brings about, by the number of its picture. */
const MISHAPS: Readonly<Record<number, Cues>> = {
	7: [show("flock"), moveTo("flock", 1, { x: 0 })],
	11: [show("blown"), moveTo("blown", 1.2, { x: 250, y: 450 })],
};

/** A walk along the beach with five accidents. Then he wants to ask her something. */
export class Level8043 extends SelectPanelFrame {
	protected override readonly noticesEarly = true;
	protected override total = 6;
	/** She talks from up there until she has something on her feet. */
	protected override speakers: ReturnType<typeof talkers> = { nz: ["burns", "burns"] };
	private readonly stands = run(() => {
		this.speakers = talkers("nz");
	});
	protected override select = { strip: "scene", page: { x: 720 }, loops: true };
	protected override intro = [];
	protected override listeners = ["nz"];
	json = RIGHT.map(
		(right, i): SelectQuestion => ({
			qes: [10 * i + 1],
			answer: i + 1,
			spineName: "nan",
			comes: [
				...(right === null ? [wear("nan", "shy")] : []),
				loop("nan", right === null ? "blushes" : i ? "idle" : "hops"),
				...(i === 0 ? [loop("nz", "burns")] : []),
				once(`s${i + 1}`, "8043_1"),
				loop(`s${i + 1}`, "idle"),
			],
			goes: right === null ? [] : [loop("nan", "walk"), loop("nz", "walk")],
			found:
				right === null
					? { thing: "mfd", scene: [loop("nan", "8043_25"), say(36), loop("nz", "happy")] }
					: undefined,
			choices: [0, 1, 2].map((place) => {
				const number = 3 * i + place + 1;
				return {
					icon: `${number}`,
					correct: place === right,
					speak: [10 * i + place + 2],
					animation: `8043_${number}`,
					before: number === 1 ? [this.stands, loop("nz", "idle")] : MISHAPS[number],
					after: place === right ? EFFECTS[i] : [],
				};
			}),
		}),
	);
	/** The bird has not forgotten the chips. */
	protected override closing = [
		hear(38),
		say(37),
		show("thief"),
		moveTo("thief", 0.7, { x: 40, y: 30 }),
		wear("nz", "robbed"),
		moveTo("nan", 0, { x: -205 }),
		loop("nan", "8043_26"),
		show("thief/loot"),
		moveTo("thief", 1.1, { x: 30, y: 540 }),
		say(39),
		loop("nz", "8043_27"),
	];
	protected override loss = [moveBy("nz", 0.3, { x: 70 }), loop("nz", "8043_27"), hear(5)];
	protected override revive = [];
}
