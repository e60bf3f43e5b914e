import type { Node } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	start,
	write,
} from "../scripts/frames/shared/cues";

/** What each fault of the meal takes off its price. */
const DISCOUNT = 2;

/** What a fault does when it has been found out. */
const caught: Readonly<Record<string, (fault: string) => Cue>> = {
	包子: (fault) => moveTo(fault, 0.4, { angle: 28 }),
	// The last one, that is.
	横幅: () => write("motto", "卫生倒一"),
	海带: (fault) => moveTo(fault, 0.4, { angle: -40 }),
	豆腐: (fault) => moveTo(fault, 0.8, { scale: 1.35 }),
	油: (fault) => moveTo(fault, 0.5, { angle: -90 }),
	厨师长: () => show("toque"),
	盘子: (fault) => moveBy(fault, 1, { x: 500, y: 700, angle: -60 }),
	老鼠: (fault) => moveBy(fault, 1, { x: -600 }),
};
/** These don't stay where they were ringed. */
const RUNAWAYS = ["盘子", "老鼠"];

/** A meal is too dear for what it is: each fault that is found brings its price down. The cook's hand shakes until that is found, too. */
export class Level5005 extends ClickSceneFrame {
	protected override readonly intro = [say(1)];
	protected override readonly closing = [
		loop("chef", "gives up"),
		say(2),
		write("price", "20元"),
		show("boxes"),
		moveTo("boxes", 0.5, { x: 14 }),
		moveTo("girl", 0.4, { x: 220 }),
		moveTo("student", 0.4, { x: -170 }),
		loop("student", "shocked"),
	];
	private calm = "idle";

	protected override answerTo(target: Node): Cues {
		const answer = super.answerTo(target);
		const { name = "" } = this.itemOf(target) ?? {};
		if (name === "手抖") this.calm = "steady";
		const away = RUNAWAYS.includes(name) ? [hide(`click/${target.name}`)] : [];
		const reacts = caught[name]?.(this.seenOf(target));
		return [
			write("price", `${this.isAnswer * DISCOUNT}元`),
			start("chef", "argues", this.calm),
			...(reacts ? [meanwhile(reacts, ...away)] : []),
			...answer,
		];
	}
}
