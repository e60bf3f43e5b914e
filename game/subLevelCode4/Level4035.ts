import {
	front,
	hide,
	loop,
	moveTo,
	say,
	show,
	sound,
	swap,
	turn,
	unseen,
} from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** A scruffy man has five steps to look like somebody whom one opens the door for. */
export class Level4035 extends MakeoverFrame {
	isStepAnswer = true;
	protected readonly model = "nan";
	/** His dog says at once what it thinks of it. */
	protected listeners = ["gou"];
	protected intro = [loop("nan", "sniffs"), loop("gou", "suffers"), say(1, 3)];
	json = [
		this.step(1, 0, { 洗澡: "clean", 香水: "flies", 面粉: "flour" }, hide("stench")),
		this.step(2, 2, { 自己剪: "bald", 胶水: "spikes", 理发师: "neat" }),
		this.step(3, 1, { 睡袍: "robe", 新衬衫: "shirt", 弟弟的西装: "suit" }),
		this.step(4, 2, { 仙人掌: "cactus", 洗衣皂: "soap", 一束花: "flowers" }),
		this.step(5, 1, { 多喝热水: "water", 练习微笑: "smile", 背简历: "paper" }),
	];
	protected closing = [
		...this.meeting,
		loop("meinv", "idle_dui"),
		say(2),
		loop("nan", "glad"),
		say(4),
		loop("meinv", "idle"),
		say(5),
		loop("nan", "shocked"),
	];
	protected loss = [
		...this.meeting,
		loop("meinv", "idlecuo"),
		this.blame,
		say(6),
		hide("meinv"),
		swap("door after", "door before"),
		sound("door"),
		loop("nan", "shocked"),
	];

	/** He goes downstairs, and she opens her door. */
	private get meeting() {
		return [
			unseen(
				hide("his room", "heap", "stench"),
				moveTo("nan", 0, { x: -140, scale: 1.15 }),
				// He stands before them, where he hides nobody and nobody hides him.
				moveTo("gou", 0, { x: -275, y: -350 }),
				front("gou"),
				show("corridor", "door"),
			),
			say(7),
			sound("door"),
			turn("door"),
			show("meinv"),
		];
	}
}
