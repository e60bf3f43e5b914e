/*
 * Sets out a noodle restaurant after the new year, where everybody rests until the player hands
 * out red envelopes. Most of those who take one have two looks or motions, one before and one
 * after, either through `improves` or as `idle` and `idle2`. Some are hidden at first, and their
 * hints name what has to be opened, tapped or broken before they can be paid. The keys of `items`
 * are names from `things`, and `says`, `voices` and `lines` use the speakers' names, so these have
 * to agree.
 */
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import { Level4020 } from "../../game/subLevelCode4/Level4020";
import { combined } from "../kit/combined";
import {
	breathe,
	cheer,
	dance,
	doll,
	give,
	type HeadName,
	halfOf,
	inStance,
	keeping,
	type Look,
	type Moment,
	phone,
	posing,
	run,
	runOff,
	sleep,
	walk,
	watching,
	work,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { box, disc, line, oval, picture, shape } from "../kit/shapes";
import { board, crack, hole, painting, shutters, sofa, table, windowFrame } from "../kit/things";
import { luckyMoney } from "../kit/things/luckyMoney";
import { toned } from "../kit/toned";
import { luckySign } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { laden } from "../scene/shelved";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, group, thing } from "../scene/thing";
import { swiped } from "../scene/toolkit";

/**
 * The looks before and after are built from the same base pictures: the founder with and without
 * flames, the neighbour with and without his pan, the window with and without its star. A change
 * to a base therefore shows in both, and nothing shifts when one look gives way to the other.
 */
export default level(Level4020, () => {
	// The same bowl is carried by the waitress, held by the grandmother and balanced by the dog
	// once they work. For the dog it is shrunk by 0.62, from 150 to 93, since the dog's own icon
	// is only 170 wide.
	const bowl = icon("steaming-bowl", 150);
	/** He opened the place a hundred years ago. */
	const founder = toned(
		combined(painting({ width: 170, height: 200, color: "#8a5a35", ground: "#f6e7c1", motif: "free" }), [
			halfOf("founder", doll("man-beard", { hair: "black", clothes: "jacket", top: "grey" })),
			0,
			-14,
			0.48,
		]),
		"#b08a5c",
		0.42,
	);
	/** Rolled up, with its nose on its paws and its tail round them. */
	const curledUp = picture(
		"dog curled up",
		220,
		220,
		() =>
			lit("#f3ad61", (fill) =>
				shape("M34 178Q30 96 118 88Q206 88 212 158Q214 206 150 208H66Q36 208 34 178z", fill),
			) +
			line("M128 204Q112 156 152 138Q190 130 200 160", "#c98040", 6) +
			line("M196 186Q170 214 112 202", "#d3883e", 27) +
			line("M196 184Q170 210 114 199", "#f3ad61", 21) +
			line("M122 200L110 198", "#ffdea7", 21) +
			box(14, 188, 74, 20, "#d3883e", 10) +
			box(12, 186, 74, 19, "#ffdea7", 9.5) +
			lit("#f3ad61", (fill) =>
				shape("M6 172Q4 150 30 148Q38 116 76 118Q112 122 112 158Q110 192 66 194H28Q8 194 6 172z", fill),
			) +
			shape("M8 170Q14 156 40 162Q58 168 52 184Q46 194 28 194Q6 194 8 170z", "#ffdea7") +
			shape("M78 118Q116 114 124 148Q128 180 110 184Q94 184 92 160Q90 136 78 118z", "#a9642c") +
			oval(14, 164, 10, 8, "#2b2531") +
			line("M46 150q9 8 18 0", "#2b2531", 5) +
			line("M18 180q10 6 20 0", "#8a4a24", 4),
	);
	/** A scarf on two needles. The hand that holds the picture is at its middle, the other one beside it. */
	const knitting = picture(
		{ name: "knitting", held: grip() },
		240,
		240,
		() =>
			line("M40 92L142 124M140 92L38 124", "#8a5a35", 7) +
			disc(40, 92, 7, "#e8453c") +
			disc(140, 92, 7, "#e8453c") +
			lit("#36a3dc", (fill) => shape("M58 112Q90 122 122 112L128 196Q92 206 54 196z", fill)) +
			line("M57 130Q90 140 123 130M56 150Q90 160 125 150M55 170Q90 180 126 170", "#d8f0fc", 6) +
			line("M60 196v10M74 199v10M90 200v10M106 199v10M122 196v10", "#1f7fb5", 5),
	);
	// Used bare as `pane`, and again as the back of both pictures of the star. The two must fall
	// on each other: `pane` is put at 290 and `star` at 170, which is 290 less half of the height
	// of 240. The blind in front is 270 by 270, so it overlaps the window by 20 at the sides and
	// still covers it above and below, although its middle is 5 higher. If this size changes,
	// those numbers have to follow.
	const pane = windowFrame({ style: "open", frame: "#a8583a", width: 230, height: 240 });
	// Bare, it is the `till` on the table; with a face on it, it is the `robot`. The table stands
	// at 536 and the till is 60 to the left of its middle, so the robot is placed at 536 - 60 =
	// 476, and at -50, the table's upper edge: -130 + 80. Move the table and the robot has to be
	// moved by hand, while the till goes with it.
	const screen = icon("desktop-computer", 150);
	/** He looks through it over a shelf. */
	const neighbour = combined(
		hole({ broken: true, lit: true, width: 200, height: 200 }),
		[halfOf("cook next door", doll("man-cook", { clothes: "apron", top: "red" })), 0, 4, 0.43],
		[board({ width: 180 }), 0, -62],
	);
	// Builds the star in the window, from back to front: frame, half figure, sunglasses. `look` is
	// spread after the gown and its colour, so a caller can replace them, and an empty object
	// leaves them as they are. The first call passes nothing for look and stance; the second adds
	// a microphone and lifts her right hand to it. The name is a parameter because the two figures
	// are different drawings.
	const star = (name: string, look: Look, stance: Moment) =>
		combined(
			pane,
			[
				halfOf(name, inStance(doll("woman-curly-hair", { clothes: "gown", top: "gold", ...look }), stance)),
				0,
				-6,
				0.74,
			],
			[icon("sunglasses", 74), 0, 26],
		);

	/** They come last, and sit down for something else than noodles. */
	const GUESTS: readonly (readonly [HeadName, Look])[] = [
		["woman-blonde-hair", { clothes: "frock", top: "mint" }],
		["boy", { clothes: "sporty", top: "sky", build: "small" }],
		["man-artist", { clothes: "shirt", top: "orange" }],
	];

	return {
		row: {
			configId: 4020,
			levelName: "全民开工",
			title: "过完年，谁都不想动！\n发10个红包，请他们开工",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4020, {
			place: restaurant({ wall: "#9fc4c4", width: 1650, only: ["lanterns", "tables"] }),
			// No `acts` is asked for, as the people's motions are written out here. The cook has
			// three of them, for no envelope, one and two. `awake` has his x of -672 and reaches
			// from -310 to 90, so it covers him from the feet up. The neighbour and the crack
			// share x 620, and the hole shows where the crack was. Each guest takes his x from a
			// list of three by his index: a fourth in `GUESTS` would get `undefined`, so both
			// lists have to grow together. The guests have no names of their own and are shown as
			// one group.
			things: () => [
				motto("开工大吉", "red", 150),
				improves(
					"photo",
					founder,
					combined(founder, [icon("fire", 60), -50, -58], [icon("fire", 60), 50, -58]),
				)
					.at(-560, 90)
					.inSight(),
				// Above the waitress there is room for what she says.
				higher(thing("pane", pane).at(-290, 290), 70),
				higher(
					improves(
						"star",
						star("star", {}, {}),
						star("singing star", { holds: icon("microphone", 90) }, { handR: [62, 150] }),
					)
						.at(-290, 170)
						.hidden(),
					70,
				),
				// They may also be pushed aside.
				higher(
					swiped(
						thing("blind", shutters({ width: 270, height: 270, color: "#c9503c" })),
						["left", "right", "up", "down"],
						Level4020,
						"TouchInputHandlerCall",
					).at(-290, 295),
					70,
				),
				improves(
					"robot",
					combined(screen, [icon("sleeping-face", 70), 0, 18]),
					combined(screen, [icon("star-struck", 70), 0, 18]),
				)
					.at(476, -50)
					.hidden(),
				laden(
					thing("", table({ width: 290, height: 160 })).at(536, -130),
					// Whoever isn't there yet gets nothing, and nobody else for him.
					[thing("till", screen).with(Triggers), -60],
					[thing("phone", icon("telephone", 110)), 78],
				),
				improves("neighbour", neighbour, combined(neighbour, [icon("cooking", 76), 48, -30]))
					.at(620, 120)
					.inSight()
					.hidden(),
				thing("crack", crack({ width: 150, height: 170 })).at(620, 215),
				person(
					"cook",
					"man-bald",
					{ build: "fat", clothes: "apron", top: "white" },
					{ idle: sleep, idle2: breathe({ face: "winking" }), idle3: work({ thing: icon("cooking", 120) }) },
				)
					.at(-672, -300)
					.scaled(0.9),
				// All of him.
				area("awake", -672, -110, 230, 400),
				thing("", sofa({ width: 270, height: 250, color: "#7d9fd0" })).at(-262, -186),
				person(
					"waiter",
					"woman",
					{ clothes: "frock", top: "red" },
					{
						idle: keeping(watching("left", phone()), { seat: "sits", crouch: 4 }),
						idle2: walk({ thing: bowl }),
					},
				).at(-262, -300),
				animal(
					"dog",
					"dog",
					{ size: 220, head: -0.35 },
					{
						idle: breathe({ shows: curledUp }),
						idle2: dance({ shows: combined(icon("dog", 170), [bowl, 18, 40, 0.62]) }),
					},
				).at(-150, -396),
				person(
					"boss",
					"man-white-hair",
					{ clothes: "suit", top: "navy" },
					{
						idle: posing(
							{ handL: [74, 40], handR: [74, 40], lean: 13, head: 8 },
							{ watches: "down left", face: "angry" },
						),
						pleased: cheer({ thing: icon("red-envelope", 110), side: "left" }),
						"4020_12": runOff({ thing: icon("luggage", 130), face: "happy" }),
					},
				)
					.at(130, -318)
					.scaled(1.2),
				// It is still the new year.
				thing("", luckySign(170)).at(272, 236).inSight(),
				thing("", icon("yarn", 76)).at(366, -316),
				thing("", sofa({ width: 236, height: 250, color: "#e0a63c" })).at(298, -186),
				person(
					"knitter",
					"old-woman",
					{ clothes: "apron", top: "purple", holds: knitting, pose: "sits" },
					{
						idle: posing(
							{ handL: [32, 58], handR: [32, 58], lean: 3, head: 6 },
							{ watches: "down", face: "content" },
						),
						idle2: work({ thing: bowl }),
					},
				)
					.at(302, -300)
					.scaled(0.96),
				person(
					"rider",
					"man-construction-worker",
					{ clothes: "sporty", top: "yellow" },
					{ idle: run, idle2: run({ thing: icon("takeout-box", 110), face: "happy" }) },
				)
					.at(640, -350)
					.scaled(0.86)
					.hidden(),
				group(
					"guests",
					GUESTS.map(([head, look], i) =>
						person("", head, look, { idle: give }).at([-304, 36, 262][i], -575).scaled(1),
					),
				).hidden(),
			],
			tokens: tokens("envelope", luckyMoney(), 10),
			items: {
				cook: { hint: "红包给最左边睡觉的厨师", says: [["cook", "红包？……我先睁一只眼。"]] },
				awake: { hint: "再给厨师一个红包，睁另一只眼", says: [["cook", "两个红包，两只眼都醒了！"]] },
				waiter: { hint: "红包给打电话的红裙姑娘", says: [["waiter", "聊天哪有数钱开心！上菜！"]] },
				knitter: { hint: "红包给织毛衣的奶奶", says: [["knitter", "毛衣不织了，我去拉面！"]] },
				photo: { hint: "红包给左边墙上的老照片", says: [["photo", "我也有份？歇了一百年，火候还在！"]] },
				star: { hint: "推开红木窗，红包给外面的明星", says: [["star", "蹲了三天，就等你们请我代言！"]] },
				robot: {
					hint: "点一下右边的电脑，屏幕亮了给它红包",
					says: [["robot", "更新完毕。今日心情：发财。"]],
				},
				dog: { hint: "红包给睡觉的小狗", says: [["dog", "汪！（端盘子。不偷舔，加钱。）"]] },
				neighbour: {
					hint: "锤子拖到右边墙上的裂缝，红包给洞里的人",
					says: [["neighbour", "隔壁面馆的，也想来你家上班！"]],
				},
				rider: {
					hint: "点一下右边的电话，红包给跑来的外卖小哥",
					says: [["rider", "电话一响我就到！面呢？"]],
				},
				boss: { says: [["boss", "给我的？太好了，我去海边开工！"]] },
				blind: { by: "tap" },
				till: { by: "tap" },
				phone: { by: "tap" },
				hammer: { look: "hammer", at: [500, -350], onto: "crack" },
			},
			voices: {
				boss: "oldMan",
				cook: "man",
				waiter: "woman",
				knitter: "oldWoman",
				photo: "monster",
				star: "singer",
				robot: "ghost",
				dog: "animal",
				neighbour: "man",
				rider: "boy",
			},
			lines: {
				15: ["waiter", "给老板？他一高兴就去度假了！"],
				1: ["boss", "年过完了，开工！……怎么没人动？"],
				13: ["cook", "面好啦！……客人呢？"],
				14: ["boss", "客人说，\n他们也在等红包。"],
			},
		}),
	};
});
