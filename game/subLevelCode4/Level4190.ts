import { SelectPanelFrame } from "../scripts/frames/choose/SelectPanelFrame";
import { andThen, visitor } from "../scripts/frames/choose/visitor";
import {
	front,
	hide,
	inTheDark,
	loop,
	moveBy,
	moveTo,
	once,
	say,
	show,
	together,
} from "../scripts/frames/shared/cues";

const drive = moveBy("lu", 0.9, { x: -130 });

/** A fire engine is on its way, and somebody stands in it at every corner. */
export class Level4190 extends SelectPanelFrame {
	protected total = 6;
	protected revive = [];
	/** The snail has to be past before anything moves, and whoever stands by runs from the fire. */
	protected intro = [
		say(1),
		together([moveBy("woniu", 1.2, { x: -900 })], [once("mama", "flees")], [once("son", "flees")]),
		hide("woniu", "mama", "son"),
		drive,
		say(2),
	];
	protected listeners = ["nan1"];
	json = [
		andThen(visitor(1, 1, 172), drive),
		andThen(visitor(2, 2), drive),
		andThen(visitor(3, 0), drive),
		andThen(visitor(4, 2, 186), drive),
		andThen(visitor(5, 2), drive),
		{
			...visitor(6, null),
			spineName: "xiaofangche",
			comes: [show("niu")],
			goes: [],
			found: {
				thing: "che",
				scene: [
					moveTo("niu", 0.6, { x: 175, y: -215, scale: 1 }),
					show("sheng"),
					loop("niu", "pulls"),
					together([say(3)], [drive]),
				],
			},
		},
	];
	protected closing = [
		inTheDark(
			hide("sheng", "yan", "schein", "beam"),
			front("niu"),
			moveTo("niu", 0, { x: -90, y: -480 }),
			loop("niu", "eats"),
			show("nainai", "huo"),
		),
		say(4),
		say(5),
		loop("nan1", "4190_36"),
		say(6),
	];
	protected loss = [loop("nan1", "4190_37"), say(7), loop("nan1", "idle")];
}
