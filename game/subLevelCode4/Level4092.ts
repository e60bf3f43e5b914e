import type { SelectTableEntry } from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	hear,
	hide,
	keepInSight,
	lookAt,
	loop,
	moveTo,
	once,
	say,
	show,
	wear,
} from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** The steps for his head, and the one whose wrong cards no disguise survives: a wrong body is seen at once. */
const [SMELL, HAIR, BODY] = [3, 4, 7];

/** An onion wants to get into the party of the fruits. A pea at the door judges what five rows of cards have made of it. */
export class Level4092 extends MakeoverFrame {
	protected override readonly noticesEarly = true;
	protected override total = 8;
	/** What his head smells of. */
	private smell = "";
	protected readonly model = "ss";
	protected override intro = [say(1, 2)];
	json = [
		this.gift("1", wear("js", "glad"), loop("js", "idle4092_2"), keepInSight("js"), say(3)),
		this.gift("2", hear(12), once("js", "4092_3"), hide("js"), show("ss"), say(4)),
		this.step(SMELL, 0, { 香水: "perfume", 大蒜: "garlic", 臭奶酪: "stink" }),
		this.step(HAIR, 2, { 大葱: "leek", 辣椒: "chili", 菠萝叶: "leaves" }),
		this.step(5, 1, { 鸡腿: "claws", 葡萄: "fruit", 菠菜: "spinach" }),
		this.step(6, 1, { 番茄酱: "red", 香蕉奶昔: "milk", 胡萝卜汁: "orange" }),
		this.step(BODY, 2, { 葫芦装: "gourd", 西瓜装: "melon", 香蕉装: "banana" }),
		this.gift("19", wear("ss", "skirt"), say(13)),
	];
	protected override closing = [
		hide("door1"),
		hear(14),
		loop("wandou", "salutes"),
		moveTo("wandou", 0.5, { x: 270, y: -330, scale: 0.7 }),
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
	];

	/** What grows on his head leaves the smell there. */
	protected override sceneOf(choice: SelectTableEntry): Cues {
		const { skin = "" } = choice;
		if (this.turn === SMELL) this.smell = skin;
		return super.sceneOf(this.turn === HAIR ? { ...choice, skin: `${skin}_${this.smell}` } : choice);
	}

	protected override react(choice: SelectTableEntry): void {
		if (this.turn === BODY && !choice.correct) this.loseComm(this.sceneOf(choice));
		else super.react(choice);
	}
}
