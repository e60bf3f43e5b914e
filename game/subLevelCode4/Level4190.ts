import { GameApp } from "../scripts";
import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import { andThen, visitor } from "../scripts/frames/choose/visitor";
import {
	hide,
	inTheDark,
	loop,
	moveBy,
	moveTo,
	once,
	run,
	say,
	show,
	together,
	wait,
} from "../scripts/frames/shared/cues";

const drive = moveBy("lu", 0.9, { x: -130 });

/** What isn't seen before the fire engine is. */
const ON_THE_ROAD = ["dui", "beam", "woniu", "mama", "son"];

/** A fire engine is on its way, and somebody stands in it at every corner. */
export class Level4190 extends SelectPanelFrame {
	protected override total = 6;
	protected override revive = [];
	/**
	 * It begins where it ends: at granny's, who isn't heard out. The snail has to be past before anything moves, and whoever stands by
	 * runs from the fire.
	 */
	protected override intro = [
		hide(...ON_THE_ROAD),
		say(8),
		together([once("nan", "flees"), hide("nan")], [say(9)]),
		inTheDark(hide("nv1"), show(...ON_THE_ROAD)),
		say(1),
		together([moveBy("woniu", 1.2, { x: -900 })], [once("mama", "flees")], [once("son", "flees")]),
		hide("woniu", "mama", "son"),
		drive,
		say(2),
	];
	protected override listeners = ["nan1"];
	json = [
		andThen(visitor(1, 1, 172), drive),
		{
			...andThen(visitor(2, 2), drive),
			// Nobody has touched him.
			comes: [
				show("ke2"),
				loop("ke2", "walks"),
				moveTo("ke2", 0.7, { x: 150 }),
				loop("ke2", "idle"),
				wait(0.8),
			],
		},
		andThen(visitor(3, 0, 182), drive),
		this.dance,
		this.hole,
		{
			...visitor(6, null),
			spineName: "xiaofangche",
			comes: [],
			goes: [],
			found: {
				thing: "che",
				scene: [hide("che", "nan1"), show("rider"), say(3), moveTo("rider", 0.7, { x: 430 })],
			},
		},
	];
	protected override closing = [
		inTheDark(
			hide("yan", "schein", "beam"),
			// He has towed it here.
			moveTo("dui", 0, { x: -60, y: -20, scale: 0.62 }),
			moveTo("rider", 0, { x: -380 }),
			loop("che2", "idle"),
			show("nainai", "huo"),
		),
		say(4),
		say(5),
		show("jet"),
		wait(1.2),
		hide("huo", "jet"),
		show("soaked"),
		loop("che2", "4190_36"),
		say(6),
	];
	protected override loss = [loop("nan1", "4190_37"), say(7), loop("nan1", "idle")];

	/** The whole street hears what she dances to, until she has headphones. */
	private get dance(): SelectQuestion {
		const { comes = [], choices, ...asked } = visitor(4, 2, 186);
		return andThen(
			{
				...asked,
				comes: [
					run(() => GameApp.audioManager.playMusic("bgm_festive")),
					loop("yinxiang", "booms"),
					...comes,
				],
				choices: choices.map((one) =>
					one.correct
						? { ...one, before: [run(() => GameApp.audioManager.stopMusic()), loop("yinxiang", "idle")] }
						: one,
				),
			},
			run(() => GameApp.audioManager.playMusic()),
			drive,
		);
	}

	/** Nobody stands in the way at the fifth corner, but there is no street. */
	private get hole(): SelectQuestion {
		const { choices, ...asked } = visitor(5, 2);
		const filled = ["muban", "shui", "xiepo"];
		return {
			...asked,
			spineName: "nan1",
			comes: [moveTo("dong", 0, { x: 620 }), show("dong"), moveTo("dong", 0.7, { x: 235 })],
			// Over it in one leap.
			goes: [
				together(
					[moveBy("dui", 0.35, { y: 150 }), moveBy("dui", 0.35, { y: -150 })],
					[moveTo("dong", 0.7, { x: -700 })],
				),
				hide("dong", ...filled),
				drive,
			],
			choices: choices.map((one, i) => ({ ...one, animation: undefined, before: [show(filled[i])] })),
		};
	}
}
