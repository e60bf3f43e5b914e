import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, following, itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	hurry,
	loop,
	meanwhile,
	moveTo,
	relax,
	say,
	show,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** She learns first aid, and he is the patient. When she takes a call, he has a few seconds to get away. */
export class Level4083 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = "until the reply" as const;
	override readonly refusals = { "jiaodai>nan2": 25, "saw>nan1": 26, "saw>nan2": 29 };
	config = itemTable("nan1", {
		paperRoll: right(2, "4083_2", { skin: "paperRoll", reply: 3 }),
		tiwenji: right(5, "4083_3", { reply: 6 }),
		binkuai: right(7, "4083_4", { reply: 8 }),
		wazi: right(9, "4083_5"),
		zhentong: right(10, "4083_6", { reply: 11 }),
		lajiao: right(12, "4083_7", { reply: 13 }),
		broom: right(14, "4083_8", { reply: 15 }),
		tingzhen: right(16, "4083_9", { reply: 17 }),
		jiaodai: right(19, "idle", {
			appears: 8,
			spineName: "robot",
			before: [
				relax,
				hide("nan2"),
				show("nanF"),
				meanwhile(moveTo("nanF", 0.4, { x: -198 })),
				wear("robot", "taped"),
				moveTo("robot", 0.4, { x: -14, y: -108, scale: 1.45 }),
				loop("nv", "idle"),
				moveTo("nv", 0.8, { x: 225 }),
			],
		}),
		robot: remark(() => (this.count < 8 ? 27 : 30), { when: () => !this.given.has("jiaodai") }),
		// He gets out of bed, which is empty then.
		nan2: {
			...does(hide("nan2"), moveTo("nanF", 0, { x: 225 }), show("nanF")),
			speakId: 28,
			waits: false,
		},
		// Once she has gone, nobody saws.
		saw: losing(4, "4083_11", { warns: 26, when: () => this.count < 8 }),
	});
	protected override follows = [
		following(
			8,
			// What she has said to the last thing is heard out.
			wait(2.4),
			loop("nv", "calls"),
			say(18),
			moveTo("nv", 0.8, { x: 640 }),
			hide("nan1"),
			show("nan2", "window side", "door side"),
			hurry(
				13,
				meanwhile(moveTo("nanF", 0.4, { x: -198 })),
				moveTo("nv", 0.8, { x: 262 }),
				loop("nv", "idle4083_12"),
				say(21),
			),
			meanwhile(say(24)),
		),
	];
	protected override closing = [
		moveTo("nv", 0.4, { x: 236 }),
		loop("nv", "works"),
		say(20),
		loop("nanF", "runs"),
		say(22),
	];
	protected override loss = [loop("nv", "idle4083_12"), say(23)];
}
