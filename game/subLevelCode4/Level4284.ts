import { does, following, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import {
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveOnto,
	moveTo,
	now,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";

/** A roller coaster has stopped at the top, and a girl climbs down on whatever the others can spare. */
export class Level4284 extends WayFrame {
	protected walker = "nv";
	protected step = { x: 0, y: -22 };
	protected override waits = true;
	override readonly refusals = { ">heng_fu": 22 };
	config = itemTable("nv", {
		siwa: this.piece(2),
		yifu: this.piece(3, { from: { figure: "nan", wears: "yifu" } }),
		daizi: this.piece(4),
		regou: this.piece(5),
		henfu: this.piece(6),
		dfmz: this.piece(7),
		chazi: this.piece(8),
		shuzhi: this.piece(9, { appears: ["niao"] }),
		weiba: this.piece(10, { appears: ["regou"] }),
		// It is in her way: once it's gone, the last bit is a jump.
		zhuozi: right(14, "climb", {
			effID: 12,
			needs: 9,
			notYet: 21,
			// It slides on from where he has let it go, away from her.
			begins: [
				loop("nan", "lowers"),
				moveOnto("bedding", "Touch/zhuozi", 0),
				show("bedding"),
				// Only then it lies there.
				wait(0.05),
				now(() => [moveTo("bedding", 0.5, { x: this.isLeftOfHer("bedding") ? -520 : 520 })]),
				hide("bedding"),
			],
		}),
		niao: does(sound("bird"), meanwhile(moveBy("niao", 0.7, { x: -500, y: 260 }), hide("niao"))),
		// Whoever switches the power on now throws her off.
		plug: remark(20),
		socket: remark(16),
		nv: remark(17),
	});
	protected override follows = [
		// Nobody looks at what a bird carries.
		this.remindsOf(8, "shuzhi", 19),
		following(9, say(18)),
	];
	protected override closing = [
		hear(13),
		hide("nv/bar", "grip"),
		show("left"),
		loop("nv", "falls"),
		moveTo("nv", 0.5, { y: -335 }),
		loop("nv", "4284_12"),
		moveAll(0.4, { nv: { x: 70, y: -330, scale: 0.95 }, nan: { x: -150, scale: 0.95 } }),
		show("her shadow"),
		say(11),
		loop("nan", "4284_12"),
		say(15),
	];

	private isLeftOfHer(name: string): boolean {
		const [it, her] = [this.thing(name), this.thing("nv")];
		return !!it && !!her && it.toWorld().x < her.toWorld().x;
	}
}
