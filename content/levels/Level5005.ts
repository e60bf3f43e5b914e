/*
 * Sets up a quarrel over the price of a meal in a canteen, where ten named faults are to be found.
 * It draws the dishes and fittings, defines how the cook and her customers move, and hands
 * everything to clickScene together with the tips and remarks. A fault is known by its name: the
 * one given to sought is also its key in tells. The price hangs on the sign as a thing of its own.
 */
import { Label } from "../../engine";
import { Level5005 } from "../../game/subLevelCode5/Level5005";
import { cheer, laugh, type Motion, motion, posing, rage, shock, swing } from "../kit/figures";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { counter, signboard } from "../kit/things";
import { dialogue, level } from "../level";
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { carrying, inDepth, nearest, onBoard } from "../scene/crowd";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Motions are kept under names such as "steady", "argues" and "gives up", and nothing in this
 * function plays them, so a renamed one may no longer be found by whoever asks for it. The cook's
 * "idle" and "steady" come from the same serves: with 0 the hand stays at 128, while with 5 a
 * swing of 1 would take it to 133. The rest of the pose is equal, so stopping the tremble doesn't
 * make her jump.
 */
export default level(Level5005, () => {
	// Made apart from the sign that holds it, so the text can change without a new board. Its 280
	// by 130 fits into the board's 310 by 190, and 0, 8 is its place on the board, not in the
	// room. The amount is also written out in the title and in the cook's first line, so another
	// starting price has to be changed in all three.
	const price = new Thing("price")
		.size(280, 130)
		.at(0, 8)
		.tinted(0xd8402f)
		.with(Label, { size: 100, text: "20元" });

	// The hat for the cat behind the pot: both are placed at x 110, the hat 60 higher, and it
	// starts hidden. The order of drawing matters, as the box covers the lower parts of the three
	// discs and the grey band lies over the foot of the box, both ending at 70. The discs reach
	// from 2 to 88 in a width of 90, which leaves hardly any room for larger ones.
	const toque = picture("toque", 90, 72, () =>
		[
			disc(22, 28, 20, "#ffffff"),
			disc(68, 28, 20, "#ffffff"),
			disc(45, 22, 22, "#ffffff"),
			box(20, 30, 50, 40, "#ffffff", 6),
			box(20, 56, 50, 14, "#dfe4ee", 6),
		].join(""),
	);

	/** It lies among the dishes as if it were one. */
	const flyingDisc = picture(
		"throwing disc",
		100,
		62,
		() =>
			oval(50, 36, 49, 24, "#d9480f") +
			oval(50, 29, 49, 24, "#ff8a3c") +
			oval(50, 28, 36, 16, "#ffb06a") +
			oval(50, 28, 22, 9, "#ff8a3c") +
			shape("M50 20l3 6 7 1-5 4 1 6-6-3-6 3 1-6-5-4 7-1z", "#ffffff"),
	);

	/** All that is sold today lies in them. */
	const tubs = picture("tubs of the canteen", 760, 50, () =>
		[
			box(0, 4, 760, 46, "#8f9dae", 8),
			times(
				7,
				(i) => box(10 + i * 106, 10, 100, 36, "#c3ced9", 8) + box(16 + i * 106, 14, 88, 8, "#eef3f7", 4),
			),
			box(0, 0, 760, 10, "#e4ebf1", 5),
		].join(""),
	);

	/** Each dish has its shadow on the worktop. */
	const shades = picture("shadows of the dishes", 744, 22, () =>
		faint(0.3, [324, 402, 492, 620, 694].map((x) => oval(x, 11, 42, 8, "#34424f")).join("")),
	);

	/** Somebody has had the fish out of it. */
	const bun = picture(
		"bun with a fishbone",
		100,
		84,
		() =>
			line("M52 40L84 12", "#dfe4ee", 7) +
			line("M60 20L76 32M68 12L86 26", "#dfe4ee", 5) +
			shape("M80 20L98 4L96 24z", "#dfe4ee") +
			shape(
				"M4 66Q2 30 40 24Q48 24 54 28Q46 38 56 44Q54 54 68 54Q74 62 92 64Q90 80 48 80Q6 80 4 66z",
				"#fffaf0",
			) +
			shape("M54 28Q46 38 56 44Q54 54 68 54L60 58Q44 56 46 44Q38 36 46 26z", "#c98a5c") +
			line("M40 26Q26 36 22 50M38 28Q36 40 38 52", "#e6d3b4", 4),
	);

	/** Whoever lives here has settled on it. */
	const banner = picture(
		"banner with a cockroach",
		270,
		92,
		() =>
			line("M8 16V2M262 16V2", "#8a5a35", 6) +
			box(0, 14, 270, 70, "#a81e2b", 5) +
			box(0, 14, 270, 62, "#e0303c", 5) +
			line("M12 22H258M12 68H258", "#ffd23c", 4) +
			at(236, 28, hang(icon("cockroach", 56), 0, 0), 1, 24),
	);

	/** What stands on the counter stands on this. */
	const worktop = picture(
		"worktop",
		760,
		66,
		() => box(0, 0, 760, 66, "#e9eef2") + box(0, 0, 760, 9, "#ffffff") + box(0, 52, 760, 14, "#cfd9e1"),
	);
	/** Deals out with one hand, which trembles so much. */
	const serves = (trembling: number): Motion => ({
		...motion(0.4, { face: "cross" }, (share, _, length) => ({
			handL: [70, 42],
			handR: [128 + trembling * swing(share, length, 0.2), 108],
			lean: -3,
			free: { glance: "down right", fixed: true },
		})),
		carries: true,
	});
	/** Twenty, for that? */
	const complains = posing(
		{ lean: -10, head: -6, handR: [140, 178], handL: [70, 42] },
		{ face: "angry", watches: "up right" },
	);
	// The girl looks up left and the boy up right because the price sign hangs between them: it is
	// at x 206, he stands at -240 and she at 286. If one of them is moved to the other side of the
	// sign, the glance and the lean have to be turned round as well.
	const urges = posing(
		{ lean: 6, head: 8, handR: [20, 66], handL: [120, 192] },
		{ face: "alarmed", watches: "up left" },
	);

	// Each name in tells needs a sought of the same name; the first text is the tip, the second
	// the remark. The order of things matters too: the cat comes before the pot, as its tip has it
	// behind. The shadows follow the dishes by number. Their picture is 744 wide and centred on 0,
	// so the one at 402 falls at 402 - 372 = 30, under the disc at 26, and the one at 694 falls at
	// 322, just where the rice is. A dish that moves needs its shadow moved.
	return {
		row: {
			configId: 5005,
			levelName: "食堂砍价",
			title: "这份饭要20元？\n挑出10个毛病，砍到不要钱",
			time: 120,
			tipType: "E",
		},
		card: { at: [70, 30], width: 720 },
		...clickScene(Level5005, {
			place: restaurant({ only: [], wall: "#a8d0cc" }),
			things: [
				onBoard(
					-372,
					20,
					264,
					88,
					"jar",
					sought("包子", bun),
					"teapot",
					under(put("pot-of-food", 0, 4, 86), sought("洗洁精", "lotion-bottle"), "up"),
				),
				sought("横幅", banner, -178, 452, 350),
				words("卫生第一", 62, [270, 84], 0xfff3c4, "motto").at(-202, 450),
				thing("sign", signboard({ style: "wall", width: 310, height: 190 }))
					.at(206, 424)
					.holding(price),
				carrying(
					person(
						"chef",
						"woman-cook",
						{ clothes: "apron", top: "red" },
						{
							idle: serves(5),
							steady: serves(0),
							argues: rage({ length: 1.4 }),
							"gives up": laugh(),
						},
					)
						.at(104, -205)
						.scaled(1.24),
					{ right: refined(sought("手抖", "spoon", -28, 86, 124, 60), { byArm: true }) },
				),
				thing("", worktop).at(0, -86),
				thing("counter", counter({ width: 760, height: 190 })).at(0, -200),
				sought("厨师长", "cat-face", 110, -8, 84),
				thing("toque", toque).at(110, 52).hidden(),
				thing("", shades).at(0, -94),
				put("cooked-rice", 322, -40, 112),
				sought("海带", "socks", 244, -52, 92),
				sought("豆腐", "sponge", -66, -46, 96),
				sought("盘子", flyingDisc, 26, -66, 104),
				put("pot-of-food", 116, -48, 98),
				thing("", tubs).at(0, -142),
				inDepth(
					person(
						"student",
						"man-curly-hair",
						{ clothes: "sporty", top: "orange", holds: icon("bento-box", 126) },
						{ idle: complains, cheers: cheer(), shocked: shock() },
					)
						.at(-240, -474)
						.scaled(1.14),
					person(
						"girl",
						"girl",
						{ top: "pink", build: "small" },
						{ idle: urges, marvels: shock(), cheers: cheer() },
					)
						.at(286, -436)
						.scaled(1),
					under(put("basket", 10, -350, 130), sought("老鼠", "mouse", 10, -350, 80)),
					sought("油", "oil-drum", 146, -330, 128),
				),
				thing("boxes", icon("takeout-box", 140)).at(-80, -44).hidden(),
				nearest("backpack", "potted-plant", "basketball"),
			],
			tells: {
				油: ["点台子前面的蓝油桶", "菜里的油，够开车回家了！"],
				盘子: ["点台面上的飞盘", "这盘子昨天还在操场上飞！"],
				包子: ["点架子上露出鱼刺的包子", "鱼肉包子？怎么只剩鱼刺！"],
				手抖: ["点阿姨发抖的手", "阿姨手一抖，肉全回锅里了！"],
				海带: ["点台面上的袜子", "这海带……怎么还有脚后跟？"],
				豆腐: ["点台面上的黄海绵", "这豆腐越嚼越起泡！"],
				横幅: ["点“卫生第一”的横幅", "“卫生第一”，蟑螂写的吧？"],
				厨师长: ["点锅后面的猫", "原来厨师长是它！怪不得鱼没了。"],
				洗洁精: ["架子上的汤锅往上端，再点洗洁精", "难怪免费的汤会冒泡！"],
				老鼠: ["点开地上的篮子，再点老鼠", "它怎么吃得比我还早？"],
			},
			teller: ["student", "boy"],
			speech: dialogue(
				{ chef: "woman" },
				["chef", "一份二十，不讲价！下一个！"],
				["chef", "行行行，饭不要钱！……餐盒二十！"],
			),
			bubbles: ["chef"],
		}),
	};
});
