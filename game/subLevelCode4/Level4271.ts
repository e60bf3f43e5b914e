import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, reminding, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hide,
	loop,
	meanwhile,
	moveBy,
	offGround,
	say,
	show,
	start,
	swap,
	together,
} from "../scripts/frames/shared/cues";

/** Whatever is kind to a horse. */
const COAXING = ["huluobo", "chashui", "siliao", "shanzi", "renshen", "muma", "hua"];

/** It kicks him out of the picture, whether he sits in his cart or runs in it. */
const KICKED = [loop("nan", "kicked"), loop("nanPao", "kicked")];
const AWAY = together(...["nan", "nanPao"].map((one) => [moveBy(one, 0.6, { x: -460, y: 240, angle: 70 })]));

/** The horse won't run, and the race has begun. In the end its driver does the running. */
export class Level4271 extends ItemTableFrame {
	protected override intro = [say(1, 2)];
	/** Now only somebody else can run. */
	protected override follows = [reminding(8, meanwhile(say(34)))];
	config = itemTable("ma", {
		bianzi: right(4, "4271_3", { effID: 24 }),
		huluobo: right(5, "4271_4", { effID: 20 }),
		chashui: right(6, "4271_5", { effID: 20 }),
		siliao: right(7, "4271_6", { effID: 20 }),
		shanzi: right(8, "4271_7"),
		renshen: right(9, "4271_8", { effID: 20 }),
		// An admirer of the horse has brought them.
		muma: right(10, "4271_9", { effID: 20, from: { figure: "nv", wears: "muma" }, after: [this.rest("nv")] }),
		hua: right(11, "4271_10", { effID: 20, from: { figure: "nv", wears: "hua" }, after: [this.rest("nv")] }),
		// He saws the floor out of his cart, and has his feet on the ground.
		shouju: right(12, "4271_11", {
			needs: [...COAXING, "bianzi"],
			notYet: [...COAXING.map(() => 3), 35],
			effID: 21,
			after: [
				hide("jing_zi", "diban"),
				swap("nan", "nanPao"),
				show("at nanPao"),
				offGround("ma"),
				moveBy("ma", 0.4, { x: -190, y: 124 }),
			],
		}),
		"hongshu>nanPao": right(13, "4271_13", { effID: 23, needs: ["shouju"], before: [show("pi_pao")] }),
		// Before his feet are on the ground it takes him, and leaves the cart.
		"hongshu>nan": losing(15, "4271_12", {
			warns: 22,
			effID: 23,
			before: [
				show("pi"),
				meanwhile(moveBy("nan", 0.4, { x: 40, y: 250, angle: -14 })),
				loop("nan", "kicked"),
			],
		}),
		// The mirror is to blame, but it isn't his.
		"shoutao>jing_zi": remark(28),
		jing_zi: remark(32),
		nanPao: remark(33),
		ma: remark(36),
		shoutao: losing(16, "4271_14", { warns: 29, effID: 20, begins: KICKED, after: [AWAY] }),
		aicao: losing(18, "4271_15", {
			warns: 31,
			effID: 20,
			begins: KICKED,
			after: [AWAY],
		}),
	});
	protected override readonly asksFor = { "hongshu>nanPao": 33 };
	override readonly refusals = {
		huang: 25,
		nv: 37,
		nan: 26,
		nanPao: 27,
		"hongshu>ma": 30,
		"hongshu>nv": 38,
		"shouju>nv": 38,
		// He sits in it.
		"hongshu>che": 22,
		"hongshu>diban": 22,
	};

	/** With his feet on the ground he is another figure. */
	override speaksAs(role: string): string {
		return role === "nan" && this.given.has("shouju") ? "nanPao" : role;
	}

	protected override closing = [
		loop("nanPao", "idle"),
		together(...["ma", "nanPao", "che"].map((one) => [moveBy(one, 0.6, { x: 200 })])),
		loop("nv", "cheers"),
		hide("pi_pao"),
		loop("nanPao", "stands"),
		say(14),
		loop("ma", "4271_17"),
		loop("nanPao", "4271_17"),
		say(19),
	];
	protected override loss = [say(17)];
	protected override revive = [];

	/** Whatever she had is with the horse now: her hands are free to cheer. */
	protected override idleOf(figure: string): string {
		const isEmptyHanded = this.given.has("muma") && this.given.has("hua");
		return figure === "nv" && isEmptyHanded ? "cheers" : super.idleOf(figure);
	}

	/** The judge has his fun with each attempt. */
	protected override between(): Cues {
		return [start("huang", "laughs", "idle")];
	}
}
