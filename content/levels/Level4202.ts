/*
 * Builds a farm scene in which a girl puts together a scarecrow to do her hoeing. Items from the
 * tray go to the dummy `jia` unless they name another target. The dummy is a group with a bare
 * sack and hidden parts, and nine of these parts bear the same name as the item that stands for
 * them. That shared name is the link between what is dragged and what belongs on the dummy, though
 * the two pictures may differ. A sleeping farmer, the girl and a hidden haystack complete the
 * scene.
 */
import type { Picture } from "../../engine";
import { Level4202 } from "../../game/subLevelCode4/Level4202";
import {
	adore,
	breathe,
	cheer,
	comeIn,
	handsOn,
	keeping,
	laugh,
	phone,
	point,
	posing,
	push,
	shock,
	sleep,
	sneak,
	sulk,
	sweat,
	think,
	walkOff,
} from "../kit/figures";
import { across } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bottleOfWater, haystack } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

/**
 * The pictures and the helper `part` come first, since both the dummy and the tray draw on them.
 * `laughs` is shared by the items `zhusun` and `qiuyin`.
 */
export default level(Level4202, () => {
	/** Upright, so that whoever sleeps beside her is seen. */
	const laughs = keeping(laugh(), { lean: -3 });
	/** A sack on a pole, with buttons for eyes and a shirt like hers. */
	const sack = picture(
		"scarecrow with nothing but eyes",
		300,
		430,
		() =>
			line("M150 90V430M30 196H270", "#9a6238", 16) +
			shape("M92 336H208L204 420H158L150 372L142 420H96z", "#33415c") +
			// Straw looks out of the sleeves and from under the shirt.
			line("M36 184L6 172M36 196H2M36 208L8 222M264 184L294 172M264 196H298M264 208L292 222", "#e8bd5c", 7) +
			line("M96 344l-6 26M122 346l2 28M150 346v26M180 346l-4 28M204 344l8 26", "#e8bd5c", 7) +
			shape(
				"M96 170Q150 186 204 170L270 176V220L222 222Q214 290 224 346Q150 360 76 346Q86 290 78 222L30 220V176z",
				"#ff7aa5",
			) +
			line("M96 220Q102 250 94 290M204 220Q198 250 206 290M120 330Q150 340 180 330", "#df5c8a", 6) +
			box(160, 256, 40, 40, "#ffc46b", 4) +
			line("M156 266h10M156 284h10M194 266h10M194 284h10", "#8a4f30", 4) +
			disc(150, 96, 74, "#ecd3a8") +
			line("M104 40Q92 66 96 96M196 40Q210 70 204 104", "#d4b585", 6) +
			line("M124 30l10 14M142 24l6 16M162 24l-2 16", "#b8925c", 5) +
			line("M112 164Q150 184 188 164", "#b8925c", 11) +
			disc(122, 84, 11, "#4a2c18") +
			disc(178, 84, 11, "#4a2c18") +
			disc(119, 81, 3, "#ffffff") +
			disc(175, 81, 3, "#ffffff"),
	);

	// One potato in the tray becomes a pair on the dummy. The second starts at 82 and each is 84
	// wide, so they just touch and end at 166 of the 170.
	const feet = picture("two sweet potatoes", 170, 84, () =>
		times(2, (i) => at(i * 82, 0, markup(icon("roasted-sweet-potato", 84)))),
	);

	// Three shapes share the tip at 45, 2, and each is painted over the larger one before it,
	// which gives the layered husk. The same picture serves in the tray and as the nose.
	const shoot = picture(
		"bamboo shoot",
		90,
		100,
		() =>
			shape("M45 2Q84 54 74 90Q45 106 16 90Q6 54 45 2z", "#b98a4e") +
			shape("M45 2Q66 30 70 62Q46 66 24 96L16 90Q6 54 45 2z", "#d9b06c") +
			shape("M45 2Q58 22 62 40Q40 44 18 64Q22 30 45 2z", "#9fc46a") +
			line("M22 92Q46 98 70 92", "#8f6434", 4),
	);
	/** Its leaves are the fingers. */
	const arms = picture(
		"bamboo arms",
		340,
		60,
		() =>
			shape("M40 30Q20 2 0 6Q10 26 40 30Q14 32 2 52Q28 54 40 30z", "#4f9a4a") +
			shape("M300 30Q320 2 340 6Q330 26 300 30Q326 32 338 52Q312 54 300 30z", "#4f9a4a") +
			line("M40 30H300", "#5f9f4c", 22) +
			line("M40 26H300", "#8fcf72", 11) +
			line("M92 18V42M144 18V42M196 18V42M248 18V42", "#3f7f3c", 5),
	);
	// The tray version of the arms. At a scale of 0.36 the 340 become about 122, too long for a
	// square of 100; turned by 45 degrees they need only some 87 in width, plus the thickness of
	// the leaves.
	const pole = picture("bamboo", 100, 100, () => at(50, 50, hang(arms, 0, 0, 0.36), 1, -45));
	// This is only what lies in the tray. The part with the same name, `daqitong`, shows the round
	// belly, so the dummy gets the result and not the tool.
	const pump = picture(
		"air pump",
		100,
		110,
		() =>
			line("M60 92Q98 90 88 56T70 30", "#3a3340", 6) +
			line("M42 8V50", "#c3ccd9", 8) +
			line("M18 10H66", "#33415c", 13) +
			box(30, 42, 24, 58, "#f0464d", 7) +
			box(35, 46, 6, 48, "#ff9a8a", 3) +
			line("M14 102H70", "#33415c", 10),
	);
	/** Full of air, under a shirt that hardly holds it. */
	const belly = picture(
		"round belly",
		200,
		170,
		() =>
			oval(100, 85, 98, 82, "#df5c8a") +
			oval(97, 80, 92, 76, "#ff7aa5") +
			oval(72, 50, 30, 17, "#ffa9c6") +
			line("M100 12Q106 84 100 160", "#df5c8a", 5) +
			[46, 84, 122].map((y) => disc(102, y, 7, "#fff3dc")).join(""),
	);

	// Drawn upright for the tray; the dummy wears the same picture turned by 180 degrees as a hat.
	// The handle's control point lies at -32, outside the picture, but the curve itself rises only
	// to y 4 and is not cut off. The rim is painted last and covers the ends of the handle.
	const pail = picture(
		"wooden bucket",
		116,
		120,
		() =>
			line("M12 40Q58 -32 104 40", "#6b7482", 7) +
			across(
				[
					[0, "#b8773f"],
					[0.35, "#e0a565"],
					[1, "#94592c"],
				],
				(fill) => shape("M8 38H108L96 114Q58 122 20 114z", fill),
			) +
			line("M30 42L38 116M48 42L51 118M68 42L65 118M86 42L78 116", "#8a5230", 3) +
			line("M12 60Q58 70 104 60M18 96Q58 106 98 96", "#7b8594", 8) +
			oval(58, 38, 50, 12, "#e9bb80") +
			oval(58, 39, 42, 8, "#7a4726"),
	);
	/** Hearts on long stalks, in a bunch that is as thick as hair. */
	const potatoLeaves = picture("leaves of a sweet potato", 230, 200, () => {
		// Draws one leaf on its stalk, turned about the common root at 115, 138. `far` is how far
		// the heart sits from that root, and its tip is 80 farther out. For the middle leaf that
		// makes 48 + 80 = 128, so it ends at y 10, just inside the picture.
		const leaf = (turn: number, far: number, color: string) =>
			at(
				115,
				138,
				line("M0 20V-40", "#a2567c", 8) +
					at(
						0,
						-far,
						shape(
							"M0 0C-8 22 -50 20 -50 -14C-50 -44 -22 -56 0 -80C22 -56 50 -44 50 -14C50 20 8 22 0 0z",
							color,
						) + line("M0 0V-62M0 -8L-30 -20M0 -8L30 -20M0 -32L-20 -44M0 -32L20 -44", "#b9e39a", 4),
					),
				1,
				turn,
			);
		// Painted from the outside in: the leaves at 100 degrees first, then those at 50, and the
		// upright one last. The greens grow lighter in the same order, so the front leaf stands
		// out from those it overlaps.
		return (
			leaf(-100, 34, "#3f8f45") +
			leaf(100, 34, "#3f8f45") +
			leaf(-50, 44, "#4fa04c") +
			leaf(50, 44, "#4fa04c") +
			leaf(0, 48, "#66b95a")
		);
	});
	// The blade is painted after the handle and hides its upper end. In the scene the hoe is the
	// thing `chu_tou`, which answers to a tap and is not in the tray.
	const hoe = picture(
		"hoe",
		120,
		120,
		() => line("M12 112L88 26", "#9a6238", 10) + shape("M78 18L98 34L118 70L92 62L66 32z", "#8b95a8"),
	);
	/** A worm that lies as a mouth does when it laughs. */
	const smile = picture(
		"smiling worm",
		90,
		44,
		() =>
			line("M8 10Q45 58 82 10", "#e86a7f", 13) +
			line("M20 20L26 14M36 31L40 23M52 31L49 23M68 21L62 14", "#f7a3b0", 4) +
			disc(82, 8, 3, "#4a2c18"),
	);

	/** A part of the dummy; it comes when it has been given. */
	const part = (name: string, look: IconName | Picture, size: number, x: number, y: number, angle = 0) =>
		thing(name, typeof look === "string" ? icon(look, size) : look)
			.at(x, y)
			.turned(angle)
			.hidden();

	// `onto` sets the dummy as the usual target. `shouji` and `qiqiuz` override it with a list, so
	// they can be given to the girl or to the dummy, and they carry no hint. `nvsheng` is a swipe
	// down over the haystack, which is hidden at first; its hint therefore tells the player to
	// wait until it appears. A new part for the dummy needs two entries with one name, here and in
	// the group `jia`.
	return {
		row: {
			configId: 4202,
			levelName: "假人代班",
			title: "她不想锄地！\n造一个假的她，替她干活",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4202, {
			place: farm({ seed: 2, sunny: true, freeCorners: true }),
			// The places of the parts count from the group `jia`, so the dummy can be moved as a
			// whole. In `part` the size matters only for an icon: a drawn picture keeps its own,
			// which is why those pass 0. The leaves are listed before the sack and the other parts
			// after it. `qiqiu` and `jiangpai` have no item of that name; the balloon in the tray
			// is called `qiqiuz`. The farmer's idle motion is sleep, and his other motions are
			// started by name.
			things: (acts) => [
				banner("劳动最光荣", 0, 690),
				person(
					"nan1",
					"man-farmer",
					{ clothes: "overalls", top: "red" },
					{
						idle: sleep(),
						wakes: cheer({ face: "tired", sound: null }),
						looks: point({ face: "cross" }),
						praises: cheer({ length: 1.6 }),
						go: walkOff({ side: "left" }),
						come: comeIn({ side: "left" }),
					},
				)
					.at(-290, -232)
					.scaled(0.78),
				nearer(
					group(
						"jia",
						part("hongshuyezi", potatoLeaves, 0, 0, 136),
						thing("", sack),
						part("zhuzi", arms, 0, 0, 20),
						part("daqitong", belly, 0, 0, -42),
						part("hongshu", feet, 0, 0, -214),
						part("mutong", pail, 0, 0, 214, 180),
						part("zhusun", shoot, 0, 4, 114),
						part("qiuyin", smile, 0, 0, 66),
						part("droplet", "droplet", 44, 58, 140),
						part("qingwa", "frog", 84, 84, 12),
						part("qiqiu", "balloon", 190, 128, 116),
						part("jiangpai", "1st-place-medal", 124, 0, -18),
					).at(222, -35),
					1.2,
					-250,
				),
				// She has had enough of it.
				thing("chu_tou", hoe).at(-190, -212).scaled(1.3).turned(-30),
				nearer(
					person(
						"nv",
						"girl",
						{ clothes: "tshirt", top: "pink" },
						{
							...acts("nv"),
							later: breathe({ face: "content" }),
							idle: handsOn(posing({ lean: -5, head: -2, legL: -10 }, { face: "sly", watches: "right" }), {
								left: [112, -96],
								right: [132, -34],
							}),
							"4202_11": sulk(),
							caught: shock(),
						},
					)
						.at(-64, -250)
						.scaled(1.2),
				),
				thing("nvsheng", haystack({ width: 230, height: 170 }))
					.at(-55, -205)
					.hidden(),
			],
			tray: { columns: 6 },
			speaker: "nv",
			onto: "jia",
			items: {
				zhusun: {
					look: shoot,
					plays: laughs,
					hint: "竹笋给假人，当鼻子",
					says: "竹笋当鼻子！撒谎还会长长。",
				},
				zhuzi: {
					look: pole,
					plays: push(),
					hint: "竹子给假人，当胳膊",
					says: "竹子当胳膊，下场雨就更长。",
				},
				daqitong: {
					look: pump,
					plays: think(),
					hint: "打气筒给假人，肚子鼓起来",
					says: "肚子打饱了！……好像比我胖？",
				},
				mutong: {
					look: pail,
					plays: adore(),
					hint: "木桶给假人，当帽子",
					says: "戴上帽子，谁也看不清脸。",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					// The farmer sleeps right beside her.
					plays: keeping(sneak(), { handL: [84, 40] }),
					hint: "红薯给假人，当脚",
					says: "红薯当脚，走路还冒热气。",
				},
				hongshuyezi: {
					look: potatoLeaves,
					plays: sulk(),
					hint: "红薯叶给假人，当头发",
					says: "头发比我多？……不许这样。",
				},
				qiuyin: { look: "worm", plays: laughs, hint: "蚯蚓给假人，当嘴巴", says: "哈哈，它自己会笑！" },
				droplet: {
					look: bottleOfWater(),
					plays: sweat(),
					hint: "瓶子里的水给假人，装出汗",
					says: "一滴汗，看着就勤快。",
				},
				qingwa: {
					look: "frog",
					at: [-318, -218],
					plays: cheer(),
					hint: "地上的青蛙给假人，会答应",
					says: "叫一声试试？“呱！”答应了！",
				},
				nvsheng: { by: "down", hint: "假人做好，草垛一出现，就在上面往下划，躲好" },
				nv: { by: "tap" },
				chu_tou: { by: "tap" },
				shouji: {
					look: "mobile-phone",
					onto: ["nv", "jia"],
					plays: phone(),
					says: "妈？……对对，我正锄地呢！",
				},
				qiqiuz: {
					look: "balloon",
					onto: ["nv", "jia"],
					plays: shock({ thing: null }),
					says: "哎！它怎么飞了？！它也请假？！",
				},
			},
			voices: { nv: "girl", nan1: "man" },
			lines: {
				33: ["nv", "气球？它会飘走的！"],
				32: ["nv", "手机一响，他不就醒了？"],
				34: ["nv", "它拿不动锄头！往那儿一站，就算上班！"],
				1: ["nv", "又要锄地，第六天了……造个假的我吧！"],
				2: ["nv", "他马上回来！看见两个我就完了！"],
				13: ["nan1", "怎么有两个你？好，两块地，一人一块！"],
				20: ["nan1", "铃声把我吵醒了。锄地？锄头呢？"],
				21: ["nan1", "咦，稻草人飞了？那你接着锄！"],
				14: ["nan1", "不说话，光干活！这个月的先进就是你！"],
				15: ["nv", "我干了五天，他一句都没夸过我！"],
				16: effect("gong", "4202_caught"),
				17: effect("pop", "4202_stick"),
				18: effect("phone", "4202_phone"),
				22: ["nan1", "（伸懒腰）我去喝口水，回来检查！"],
				31: ["nan1", "呼……别吵……玉米……"],
			},
		}),
	};
});
