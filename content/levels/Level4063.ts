import type { Picture } from "../../engine";
import { Level4063 } from "../../game/subLevelCode4/Level4063";
import { animalEye } from "../kit/animalEye";
import {
	adore,
	breathe,
	cheer,
	hit,
	motion,
	nod,
	portrait,
	posing,
	sulk,
	swing,
	watching,
	wave,
	wholePerson,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { doorFront } from "../kit/places";
import { at, box, disc, dots, hang, light, line, markup, oval, picture, shape } from "../kit/shapes";
import { board, door, drape, eyeDrops, signboard, tweezers, windowFrame } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { hittable, type Thing, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

export default level(Level4063, () => {
	const drawn = picture(
		"drawn catfish",
		250,
		330,
		() =>
			// His tail lies behind him on the ground, and a fin stands on his head.
			shape(
				"M136 296Q190 306 206 268Q214 290 246 280Q238 300 246 326Q216 312 202 322Q166 336 120 322z",
				"#55677c",
			) +
			line("M212 296L236 290M210 306L238 316", "#43536a", 4) +
			shape("M104 44Q112 2 156 6Q144 20 150 46z", "#55677c") +
			shape("M62 186Q10 196 2 248Q20 240 28 252Q44 240 54 250Q66 242 78 232z", "#5d7086") +
			// The other fin is held out to the door.
			shape(
				"M180 196Q206 196 226 172Q238 164 250 164Q244 174 250 182Q240 188 248 200Q238 206 242 218Q214 240 180 238z",
				"#5d7086",
			) +
			line(
				"M56 206Q28 216 16 240M60 218Q44 226 36 242M196 210Q222 204 240 176M200 224Q226 216 240 198",
				"#495a70",
				4,
			) +
			shape("M125 328Q62 328 64 262Q66 216 44 150H206Q184 216 186 262Q188 328 125 328z", "#6b7e94") +
			shape("M125 320Q82 318 84 262Q86 214 92 176H158Q164 214 166 262Q168 318 125 320z", "#eaf0f4") +
			line("M96 226Q125 236 154 226M92 254Q125 264 158 254M96 282Q125 292 154 282", "#ccd7e0", 5) +
			oval(125, 112, 116, 82, "#66798f") +
			oval(125, 106, 114, 76, "#7d91a7") +
			oval(108, 54, 58, 14, "#9db0c3") +
			dots("#62758b", 6, [
				[34, 92],
				[46, 72],
				[30, 110],
				[204, 72],
				[216, 92],
				[220, 112],
				[190, 58],
			]) +
			oval(125, 150, 84, 36, "#94a8bb") +
			[98, 190]
				.map((x) => disc(x, 84, 25, "#55677c") + animalEye(x, 86, 23, { looks: [0.9, 0.2], iris: "#3f6f86" }))
				.join("") +
			line("M72 138Q150 188 214 130", "#3a4757", 8) +
			line("M106 172Q144 182 180 166", "#7d91a7", 6) +
			oval(62, 130, 13, 8, "#e79aa0") +
			oval(222, 122, 10, 8, "#e79aa0") +
			line(
				"M58 124Q22 96 3 122M60 140Q26 140 6 176M192 124Q228 96 247 122M190 140Q224 140 244 176",
				"#3a4757",
				7,
			) +
			line("M104 178Q98 196 86 202M146 178Q152 196 164 202", "#3a4757", 5),
	);
	/** As large as the door, or nearly. */
	const catfish = picture("catfish", 345, 455, () => at(0, 0, markup(drawn), 1.38));
	/** Its knob is on his side. */
	const closedDoor = picture(
		"closed door",
		270,
		470,
		() =>
			`<g transform="translate(270 0) scale(-1 1)">${markup(door({ width: 270, height: 470, color: "#c9805a" }))}</g>`,
	);
	/** It sits on the sill, its tail hanging down, and looks at what happens below. */
	const sittingCat = (fur: string, shade: string) =>
		picture(
			`sitting cat ${fur}`,
			130,
			210,
			() =>
				line("M30 138Q2 150 12 178Q18 200 36 196", shade, 15) +
				shape("M34 66Q12 104 18 146Q22 152 60 152H100Q112 120 96 74z", fur) +
				shape("M62 96Q56 128 62 152H100Q108 124 98 92z", light(fur, 0.16)) +
				line("M78 118V148", shade, 4) +
				oval(70, 149, 15, 8, light(fur, 0.3)) +
				oval(94, 149, 14, 8, light(fur, 0.3)) +
				shape("M34 44L30 2L62 20H82L116 6L112 50z", fur) +
				shape("M40 30L38 15L52 24zM106 32L108 18L94 25z", "#e58f8a") +
				oval(74, 52, 45, 36, fur) +
				line("M66 19V30M76 18V31M86 20V30", shade, 5) +
				oval(84, 69, 20, 14, light(fur, 0.5)) +
				[62, 98].map((x) => animalEye(x, 54, 13, { looks: [0.4, 0.9], iris: "#c9a020" })).join("") +
				shape("M78 63H90L84 70z", "#e8646b") +
				line("M84 70v4M76 76q5 4 8 -1q4 5 9 0", "#4b2a20", 3),
		);
	/** Through the door one can see who lives there. */
	const PANE = picture(
		"pane",
		150,
		140,
		() =>
			box(0, 0, 150, 140, "#8a5238", 14) +
			box(10, 10, 130, 120, "#ffe9a8", 8) +
			hang(portrait("girl", 110), 75, 78),
	);
	/** With the necklace that his neighbour, the mussel, has lent him. */
	const PEARLED = picture("catfish with pearls", 345, 455, () => {
		const pearls = Array.from({ length: 9 }, (_, i) => [57 + 17 * i, 224 - 2.4 * (i - 4) ** 2] as const);
		return at(0, 0, markup(drawn) + dots("#d9a24e", 12, pearls) + dots("#fff1d6", 9, pearls), 1.38);
	});
	/** He has come straight from the river. */
	const trail = picture("wet trail", 460, 330, () =>
		[
			[250, 40, 120],
			[190, 110, 70],
			[250, 170, 84],
			[150, 226, 96],
			[70, 296, 66],
		]
			.map(
				([x, y, r]) =>
					oval(x, y + 3, r, r * 0.3, "#6fa9c6") +
					oval(x + r * 0.6, y + r * 0.16 + 3, r * 0.5, r * 0.17, "#6fa9c6") +
					oval(x, y, r, r * 0.29, "#9fd0e6") +
					oval(x + r * 0.6, y + r * 0.16, r * 0.5, r * 0.16, "#9fd0e6") +
					oval(x - r * 0.25, y - r * 0.08, r * 0.5, r * 0.08, "#e4f5fc") +
					oval(x + r * 0.66, y + r * 0.15, r * 0.22, r * 0.05, "#d3ecf7") +
					oval(x - r * 1.12, y + r * 0.2, r * 0.1, r * 0.04, "#9fd0e6"),
			)
			.join(""),
	);
	/** It says who is welcome. */
	const mat = picture(
		"doormat",
		300,
		84,
		() =>
			shape("M26 0H274L300 84H0z", "#a8683c") +
			shape("M38 9H262L280 75H20z", "#d99a5c") +
			hang(icon("paw-prints", 66), 150, 42),
	);
	/** His eyes sit so high that a hat must stand above them. */
	const above = (hat: Picture) =>
		picture(`${hat.name} above`, hat.width, hat.height + 130, () => markup(hat));
	const BLEACH = picture(
		"bleach",
		84,
		110,
		() =>
			box(30, 0, 26, 20, "#f0464d", 5) +
			shape("M28 18H58Q80 28 80 48V98Q80 110 68 110H16Q4 110 4 98V48Q4 28 28 18z", "#eef3f8") +
			box(14, 54, 56, 40, "#5bb4ec", 8) +
			disc(42, 74, 13, "#ffffff"),
	);
	const PUFF = picture(
		"powder puff",
		100,
		100,
		() => disc(50, 56, 42, "#ffb8cc") + disc(50, 48, 38, "#fff0f4") + oval(50, 40, 26, 9, "#ff7aa5"),
	);
	const MUSCLES = picture(
		"vest with muscles",
		120,
		130,
		() =>
			shape("M20 0H42Q60 30 78 0H100L106 42Q92 56 98 130H22Q28 56 14 42z", "#f2b27c") +
			line("M60 44V70M28 46Q32 76 60 70Q88 76 92 46M60 78V122M40 92H80M40 110H80", "#b56f3a", 6),
	);
	const EARS = picture(
		"carrot ears",
		190,
		80,
		() =>
			shape("M10 80L30 4L80 70zM180 80L160 4L110 70z", "#ff9a3d") +
			shape("M28 72L36 30L62 66zM162 72L154 30L128 66z", "#ffd0a0"),
	);

	/** What the ears can be cut from, and with what. */
	const KNIFE_AND_CARROT = picture(
		"knife that cuts a carrot",
		130,
		120,
		() => hang(icon("carrot", 100), 52, 66) + hang(icon("kitchen-knife", 84), 88, 44),
	);
	/** As cats do: up on his toes, bent, and trembling. */
	const arches = motion(0.4, { face: "shocked" }, (share, _, length) => ({
		squash: -0.2,
		tilt: -13,
		up: 16,
		x: 5 * swing(share, length, 0.1),
	}));

	/** Whoever can't wait pulls him to the door. */
	const urged = (fish: Thing) => taps(hittable(nearer(fish, 1.04)), Level4063, "goes", "", { anyhow: true });

	/** A red ring with a stroke, over what has to stay outside. */
	const FORBIDDEN = picture("forbidden", 112, 112, () =>
		line("M56 9A47 47 0 1 1 55.9 9M23 23L89 89", "#e0363f", 12),
	);

	return {
		row: {
			configId: 4063,
			levelName: "鲶鱼想当猫",
			title: "她只喜欢猫！\n帮有胡子的鲶鱼混进去",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		card: { at: [-60, -20], width: 600 },
		...selectScene(Level4063, {
			place: doorFront({ only: [] }),
			things: (acts) => [
				thing("menkai", door({ width: 270, height: 470, color: "#c9805a", open: true }))
					.at(190, 30)
					.hidden(),
				person(
					"girl",
					"girl",
					{ clothes: "frock", top: "rosy" },
					{
						idle: posing({ handL: [8, 40], handR: [8, 46] }),
						waves: wave(),
						idle_win: adore(),
						idle_lose: cheer({ thing: icon("pot-of-food") }),
						noodles: sulk({ thing: icon("steaming-bowl", 130) }),
					},
				)
					.at(200, -200)
					.scaled(0.95),
				thing("", trail).at(-150, -385),
				thing("", mat).at(195, -245),
				thing("", windowFrame({ width: 320, height: 230 })).at(-170, 424),
				thing("", board({ width: 330 })).at(-170, 300),
				// They wonder who that is down there.
				thing("", sittingCat("#59577a", "#3d3b58")).at(-248, 356),
				animal("", "cat", { size: 128, shadow: false }, { idle: watching("down left", breathe()) }).at(
					-100,
					304,
				),
				// Cats only.
				thing("", signboard({ width: 290, height: 136, style: "wall" }))
					.at(196, 365)
					.holding(
						thing("", icon("cat-face", 92)).at(-66, 4),
						thing("", icon("fish", 78)).at(66, 4),
						thing("", FORBIDDEN).at(66, 4),
					),
				taps(
					thing("door", closedDoor).at(190, 30).holding(thing("", PANE).at(0, 90)),
					Level4063,
					"knocks",
					"",
					{ anyhow: true },
				),
				urged(
					animal(
						"nianyujing",
						catfish,
						{ size: 500, hand: [0.46, -0.06] },
						{ ...acts("nianyujing"), reads: nod({ thing: icon("open-book") }), knocks: hit() },
						{
							shuihu: { hat: above(icon("sweat-droplets", 90)) },
							shengfa: { hat: above(icon("deciduous-tree", 190)) },
							guahu: { wears: icon("razor", 80) },
							zhenzhu: { what: PEARLED },
							zengbai: { wears: icon("snowflake", 90) },
							piaobai: { wears: icon("bubbles", 100) },
							yanyao: { hat: above(eyeDrops()) },
							fenpu: { hat: above(icon("cloud", 120)) },
							shizhong: {},
							dao: { hat: above(EARS) },
							jiu: { hat: above(icon("dizzy", 100)) },
							niezi: { hat: above(icon("adhesive-bandage", 90)) },
							shengzi: { wears: icon("knot", 110) },
							xiongji: { wears: MUSCLES },
							kongbu: {},
							weijin: { wears: icon("bell", 90) },
						},
					)
						.at(-190, -232)
						.scaled(1),
				),
				thing("zhong", icon("alarm-clock", 84)).at(-300, 351).hidden(),
				animal("mao", "cat", { size: 210 }, { idle: adore() }).at(10, -215).hidden(),
			],
			speaker: "nianyujing",
			questions: [
				{
					hint: "先看看屋里是谁，点开小窗帘",
					found: {
						look: drape({ width: 160, height: 146, color: "#ff9fb8", rod: "#9c6d45" }),
						at: [190, 120],
					},
				},
				{
					hint: "饿着肚子，长不大",
					found: { look: icon("rice-ball", 120), at: [-80, 368], onto: "nianyujing" },
				},
				{
					hint: "学猫之前，先读书",
					found: { look: icon("open-book", 130), at: [-250, 368], onto: "nianyujing" },
				},
				{
					hint: "鱼出了水，最缺什么？",
					asks: "岸上好干……嗓子冒烟了。",
					choices: [
						{ look: "teapot", says: "咕咚……活过来了！上岸第一课：带水。" },
						{ look: "test-tube", says: "头上长出一棵树！猫要爬上来了！" },
						{ look: "razor", says: "别刮！胡子是我唯一像猫的地方！" },
					],
				},
				{
					hint: "家猫脖子上都有一串",
					asks: "家猫脖子上，都戴着点什么。",
					choices: [
						{ look: "prayer-beads", plays: cheer({ thing: null }), says: "珍珠项圈！蚌姐姐借我的。" },
						{ look: "lotion-bottle", says: "太白了，像颗汤圆。" },
						{ look: BLEACH, says: "掉色了！我是热带鱼的表弟？" },
					],
				},
				{
					hint: "猫一天要睡十六个小时",
					asks: "一天睡十六小时？怎么知道睡够了？",
					choices: [
						{ look: eyeDrops(), says: "眼睛水灵灵……更像鱼了！" },
						{ look: PUFF, says: "阿嚏！吹出三个泡泡。" },
						{
							look: "alarm-clock",
							plays: cheer({ thing: null }),
							says: "定好了：睡十六小时，醒了再睡。",
						},
					],
				},
				{
					hint: "还缺两只耳朵，刻一对",
					asks: "猫有两只尖耳朵。谁给我做一对？",
					choices: [
						{ look: KNIFE_AND_CARROT, says: "萝卜刻的耳朵！饿了还能啃。" },
						{ look: "sake", says: "嗝……我好像……会游泳……" },
						{ look: tweezers(), says: "哎哟！夹的是我的嘴！" },
					],
				},
				{
					hint: "猫一害怕，就会弓背炸毛",
					asks: "猫受了惊会弓背。谁来吓我一跳？",
					choices: [
						{ look: "knot", says: "绑起来了！这是粽子，不是猫。" },
						{ look: MUSCLES, says: "有胸肌的猫？她会报警的。" },
						{
							look: wholePerson("man-vampire", 140),
							plays: arches,
							says: "啊——！背弓起来了！喵！……我会喵了！",
						},
					],
				},
				{ hint: "走路要叮当响", found: { look: icon("bell", 120), at: [-195, 368], onto: "nianyujing" } },
				{
					hint: "谁敲门，她都会马上开？",
					found: { look: icon("package", 130), at: [40, -310], onto: ["door", "nianyujing"] },
				},
			],
			voices: { nianyujing: "man", girl: "girl" },
			lines: {
				1: ["girl", "小猫小猫，快来我家！"],
				2: ["nianyujing", "吃饱了！猫有胡子，我也有胡子！"],
				3: ["nianyujing", "《当猫指南》第一条：不要吐泡泡。"],
				9: ["nianyujing", "叮当！我路过，主人就知道。"],
				10: ["nianyujing", "咚咚咚。快递！您订的猫到了！"],
				20: ["girl", "谁呀？帘子挡着，看不见！"],
				21: ["girl", "谁呀？是猫我才开！"],
				22: ["girl", "谁呀？不送东西，不开！"],
				23: ["nianyujing", "现在就去？我还不像猫呢！"],
				413: ["girl", "咦，门口什么时候种了棵树？"],
				414: ["girl", "没有胡子的猫？"],
				416: ["girl", "好白！是汤圆吗？"],
				417: ["girl", "猫还会掉色？"],
				418: ["girl", "这眼睛……水汪汪的，像鱼？"],
				419: ["girl", "猫打喷嚏，还吐泡泡？"],
				422: ["girl", "这只猫喝醉了？"],
				423: ["girl", "猫的嘴怎么肿了？"],
				424: ["girl", "门口有个大粽子？"],
				425: ["girl", "猫……有胸肌？"],
				11: ["girl", "哇！妈妈！门口有条鱼！"],
				12: ["", "那天晚上，她家吃的是……面条。鱼跑得很快。"],
				13: ["girl", "好可爱的猫！……怎么香香的？"],
				14: ["", "她家已经有一只猫了。它也觉得，很香。"],
				16: ["nianyujing", "喵！（成功了！从此不用游泳！）"],
				18: ["", "河里有条鲶鱼，爱上了岸上的沙发。"],
			},
		}),
	};
});
