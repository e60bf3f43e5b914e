import type { SelectTableEntry } from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	hear,
	hide,
	keepInSight,
	lookAt,
	loop,
	moveTo,
	now,
	once,
	say,
	show,
	wear,
} from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** The steps of his disguise. The last one has wrong cards that nothing makes up for: a wrong body is seen at once. */
const [HEAD, HAIR, HANDS, COLOUR, BODY] = [3, 4, 5, 6, 7];

/** An onion wants to get into the party of the fruits. A pea at the door judges what five rows of cards have made of it. */
export class Level4092 extends MakeoverFrame {
	protected override readonly noticesEarly = true;
	protected override total = 8;
	/** What he has on so far: all of it takes the colour. */
	private head = "";
	private hair = "";
	private colour = "";
	protected readonly model = "ss";
	protected override intro = [say(1, 2)];
	json = [
		this.gift("1", wear("js", "glad"), loop("js", "idle4092_2"), keepInSight("js"), say(3)),
		this.gift("2", hear(12), once("js", "4092_3"), hide("js"), show("ss"), say(4)),
		this.step(HEAD, 0, { 菠萝头: "pineapple", 大蒜头: "garlic", 西兰花头: "broccoli" }),
		this.step(HAIR, 2, { 大葱: "leek", 辣椒: "chili", 菠萝叶: "leaves" }),
		this.step(HANDS, 1, { 鸡爪: "claws", 白手套: "gloves", 菠菜: "spinach" }),
		this.step(COLOUR, 1, { 番茄酱: "red", 香蕉奶昔: "milk", 胡萝卜汁: "orange" }),
		this.step(BODY, 2, { 葫芦装: "gourd", 西瓜装: "melon", 香蕉装: "banana" }),
		this.gift(
			"19",
			now(() => [wear("ss", `skirt_${this.colour}`)]),
			say(13),
		),
	];
	protected override closing = [
		hide("door1"),
		hear(14),
		loop("wandou", "salutes"),
		moveTo("wandou", 0.8, { x: 560 }),
		hide("wandou"),
		show("party"),
		lookAt("notes"),
		loop("ss", "idle2"),
		say(11, 15, 16),
	];
	protected override loss = [
		hide("door1"),
		hear(12),
		wear("wandou", "weeps"),
		loop("wandou", "idle_lose"),
		this.blame,
		loop("ss", "caught"),
		say(10),
		// He goes in, and has himself consoled.
		moveTo("wandou", 0.7, { x: 182, y: -136, scale: 0.86 }),
	];

	/** What he puts on goes with what he has on already. */
	protected override sceneOf(choice: SelectTableEntry): Cues {
		const { turn } = this;
		const { skin = "", correct } = choice;
		if (turn === HEAD) this.head = skin;
		if (turn === HAIR) {
			this.hair = skin;
			return super.sceneOf({ ...choice, skin: `${skin}_${this.head}` });
		}
		if (turn === HANDS && !correct) return [show(`${skin} left`, `${skin} right`), ...super.sceneOf(choice)];
		if (turn === COLOUR) {
			this.colour = skin;
			return [wear(this.model, `${this.hair}_${this.head}_${skin}`), ...super.sceneOf(choice)];
		}
		return super.sceneOf(turn === BODY ? { ...choice, skin: `${skin}_${this.colour}` } : choice);
	}

	protected override react(choice: SelectTableEntry): void {
		if (this.turn === BODY && !choice.correct) this.loseComm(this.sceneOf(choice));
		else super.react(choice);
	}
}
