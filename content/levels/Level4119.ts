import { Label } from "../../engine";
import { Level4119 } from "../../game/subLevelCode4/Level4119";
import {
	appear,
	comeIn,
	hop,
	type Look,
	laugh,
	lowHat,
	motion,
	posing,
	rage,
	runOff,
	shake,
	shiver,
	shock,
} from "../kit/figures";
import { centred, fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { zoo } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cupboard, signboard, stench } from "../kit/things";
import { slot } from "../kit/ui";
import { written } from "../kit/written";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { animal, moving, person } from "../scene/people";
import { type Choice, selectScene } from "../scene/selectScene";
import { tell } from "../scene/steps";
import { textButton } from "../scene/textButton";
import { group, Thing, thing } from "../scene/thing";
import { accepts, draggable, taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4119, () => {
	/** An animal's head for a figure, with what lies behind and before it. */
	const head = (who: IconName, name = "", behind = "", before = "") =>
		overHead(
			lowHat(
				20,
				picture(`${who} ${name}`, 380, 300, () =>
					at(0, 20, behind + at(55, -10, markup(icon(who, 270))) + before),
				),
			),
		);

	/** From the supermarket, and tied round his neck: for want of a pouch. */
	const carrierBag = (isTorn: boolean) =>
		picture(
			`carrier bag ${isTorn}`,
			200,
			230,
			() =>
				line("M44 62Q50 22 66 2M156 62Q150 22 134 2", "#e2342d", 13) +
				shape(
					isTorn
						? "M22 56Q60 76 100 70Q140 76 178 56L190 210H128L116 150L134 128L104 112L118 90L88 116L100 136L78 158L84 210H10z"
						: "M22 56Q60 76 100 70Q140 76 178 56L190 210Q100 226 10 210z",
					"#fdf6f2",
				) +
				line("M30 80L22 196M170 80L178 196M62 82L56 108M140 82L146 104", "#d9c9cc", 5) +
				(isTorn
					? written("超", 54, 112, 46, "#e2342d") + written("市", 152, 112, 46, "#e2342d")
					: written("超", 74, 112, 52, "#e2342d") + written("市", 126, 112, 52, "#e2342d")),
		);

	/** Who they are, and in what they come. */
	const DISGUISES: readonly (readonly [who: IconName, clothes: Look, behind: string, before: string])[] = [
		[
			"bear",
			{ top: "white", skin: "dark" },
			"",
			oval(146, 120, 30, 36, "#2b2833") +
				oval(234, 120, 30, 36, "#2b2833") +
				disc(146, 120, 9, "#ffffff") +
				disc(234, 120, 9, "#ffffff"),
		],
		[
			"wolf",
			{ top: "pink", skin: "grey" },
			"",
			[130, 250].map((x) => oval(x, -40, 30, 92, "#ffffff") + oval(x, -34, 15, 70, "#ffb3c7")).join("") +
				line("M92 62Q190 14 288 62", "#ff6f91", 15),
		],
		[
			"cat-face",
			{ top: "grey", skin: "orange" },
			disc(56, 120, 54, "#9aa5b1") + disc(324, 120, 54, "#9aa5b1"),
			line("M190 152Q120 160 74 118M190 152Q260 160 306 118", "#f4f7fa", 6) +
				line("M190 150Q184 214 214 258", "#8b96a5", 40) +
				times(5, (i) => line(`M${170 + i * 4} ${176 + i * 17}h40`, "#6d7787", 5)),
		],
		[
			"dog-face",
			{ top: "gold", skin: "tan" },
			times(14, (i) => {
				const turn = (i / 14) * 2 * Math.PI;
				return disc(
					190 + 116 * Math.cos(turn),
					130 + 104 * Math.sin(turn),
					44,
					i % 2 ? "#e8793a" : "#d9622b",
				);
			}),
			"",
		],
		[
			"fox",
			{
				top: "brown",
				skin: "orange",
				wears: carrierBag(false),
			},
			"",
			[140, 240].map((x) => oval(x, -24, 24, 78, "#b97a48") + oval(x, -18, 11, 56, "#f0c69a")).join(""),
		],
	];

	const skins = Object.fromEntries(
		DISGUISES.flatMap(([who, clothes, behind, before], i) => [
			[`as${i}`, { ...clothes, hat: head(who, "in disguise", behind, before) }],
			[`is${i}`, { ...clothes, hat: head(who), ...(who === "fox" && { wears: carrierBag(true) }) }],
		]),
	);
	/** Borrowed, and put on over his own. */
	const borrowedEars = picture(
		"hare's ears on a hoop",
		300,
		250,
		() =>
			at(104, 160, oval(0, -72, 33, 78, "#ffffff") + oval(0, -66, 16, 56, "#ffb3c7"), 1, -12) +
			at(196, 160, oval(0, -72, 33, 78, "#ffffff") + oval(0, -66, 16, 56, "#ffb3c7"), 1, 14) +
			// It goes round the skull, and holds the ears where they begin.
			line("M54 236Q50 160 150 154Q250 160 246 236", "#ff6f91", 20) +
			line("M88 164L120 156M180 156L212 164", "#d94a70", 26),
	);
	/** One of them has already made a friend: a real one. */
	const firstOfAll = () =>
		group(
			"friends",
			person(
				"",
				"boy",
				{ animal: "rabbit-face", build: "small", clothes: "tshirt", top: "sky", shadow: false },
				{ idle: shiver({ face: "fearful" }) },
			)
				.at(168, -222)
				.scaled(1.16),
			person(
				"",
				"man-bald",
				{ animal: "wolf", clothes: "shirt", top: "pink", hat: borrowedEars, shadow: false },
				{
					idle: posing(
						// An elbow on the sill, as if he came here every day.
						{ handL: [54, 176], handR: [150, 112], lean: -3, head: 5 },
						{ mouth: "grin", watches: "down right" },
					),
				},
			)
				.at(-72, -300)
				.scaled(1.42),
		);
	/** The guard's own cap. */
	const capped = Object.fromEntries(
		DISGUISES.map(([who, { skin }], i) => [
			`is${i}`,
			{
				skin,
				hat: head(
					who,
					"on duty",
					"",
					shape("M100 40Q110 -44 190 -44T280 40z", "#3f5f9e") +
						box(88, 30, 204, 20, "#2b3f6e", 10) +
						disc(190, 0, 15, "#ffd24a"),
				),
			},
		]),
	);

	/** The traces that each has left, and what can be tried on him. */
	const GUESTS: readonly (readonly [
		traces: readonly IconName[],
		asks: string,
		hint: string,
		...tries: Choice[],
	])[] = [
		[
			["honeybee", "snowflake"],
			"我是国宝。黑眼圈？熬夜熬的。",
			"给熊猫选蜂蜜。黑眼圈一花，就按“赶走”",
			{ look: "honey-pot", says: "蜂蜜！……糟了，眼泪把黑眼圈冲掉了。" },
			{ look: "cooked-rice", says: "米饭？国宝只吃竹子。先放那儿吧。" },
			{ look: "teacup-without-handle", says: "喝茶？国宝怕睡不着。" },
		],
		[
			["paw-prints", "bone"],
			"我是小白兔，最爱吃……小白兔。",
			"给兔子选肉。他一“嗷呜”，就按“赶走”",
			{ look: "carrot", says: "胡萝卜？好吃。我带回去慢慢吃。" },
			{ look: "meat-on-bone", says: "肉！……我是说，好香的胡萝卜！嗷呜！" },
			{ look: "leafy-green", says: "菜叶？我减肥，今天不吃草。" },
		],
		[
			["yarn", "fish"],
			"我是大象，就是最近瘦了点。",
			"给大象选老鼠。他一“喵”，就按“赶走”",
			{ look: "banana", says: "香蕉？不巧，我的鼻子今天没电。" },
			{ look: "bucket", says: "喝水？我刚用鼻子喝饱了。" },
			{ look: "mouse", says: "老鼠！别跑！喵——！" },
		],
		[
			["bone", "tennis"],
			"我是狮子！汪……哈——欠！",
			"给狮子选飞盘。他抢着捡，就按“赶走”",
			{ look: "flying-disc", says: "飞盘！我去捡！我去捡！" },
			{ look: "crown", says: "王冠？戴着正好，不摘了。" },
			{ look: "razor", says: "大胆！本王的头发，自己会掉！" },
		],
		[
			["poultry-leg", "money-bag"],
			"我是袋鼠妈妈，蹦一个给你看！咚。",
			"点开右边的柜子，把小袋鼠拖给窗口的“妈妈”，再按“赶走”",
			{ look: "boxing-glove", says: "打拳？别吵醒宝宝……咦，我宝宝呢？" },
			{ look: "baby-bottle", says: "奶瓶？给宝宝的？……宝宝躲哪儿了？" },
			{ look: "running-shoe", says: "跑鞋？我得先把宝宝找回来……" },
		],
	];

	/** The gatehouse from within: a wall with a large window, and the counter under it. */
	const WIDE = 1250;
	const HOLE = { x: 375, y: 455, width: 500, height: 485 };
	const gatehouse = picture("gatehouse", WIDE, 1700, () => {
		const { x, y, width, height } = HOLE;
		// It is dim inside; the day shines in through the window.
		const wall = centred(
			x + width / 2,
			y + height / 2,
			820,
			[
				[0, "#f4ecc9"],
				[0.36, "#cfd8b4"],
				[1, "#7f9f90"],
			],
			(fill) =>
				`<path d="M0 0H${WIDE}V1700H0zM${x} ${y}V${y + height}H${x + width}V${y}z" fill="${fill}" fill-rule="evenodd"/>`,
		);
		const boards = times(17, (i) => {
			const at = 25 + 75 * i;
			const isBeside = at < x - 18 || at > x + width + 18;
			return faint(0.3, line(`M${at} 0V${isBeside ? 918 : y - 20}`, "#6f8a74", 4));
		});
		const frame = `<path d="M${x - 18} ${y - 18}H${x + width + 18}V${y + height}H${x - 18}zM${x} ${y}V${y + height}H${x + width}V${y}z" fill="#8a5236" fill-rule="evenodd"/>`;
		return (
			wall +
			boards +
			frame +
			// Below the window the wall goes on, in the shade, down to the desk on which one looks.
			box(0, 930, WIDE, 130, "#8d5b40") +
			times(17, (i) => line(`M${25 + 75 * i} 940V1050`, "#774832", 4)) +
			box(0, 1036, WIDE, 24, "#6d402c") +
			fading(
				[
					[0, "#dba36c"],
					[0.5, "#c4844f"],
					[1, "#a86a3e"],
				],
				(fill) => box(0, 1056, WIDE, 644, fill),
			) +
			box(0, 1056, WIDE, 9, "#f0c391") +
			line(`M0 1150H${WIDE}M0 1268H${WIDE}M0 1410H${WIDE}M0 1570H${WIDE}`, "#9d6239", 4) +
			faint(
				0.4,
				line(
					"M60 1210h110M265 1104h180M795 1118h150M215 1214h90M875 1216h120M295 1340h60M905 1350h90M1060 1110h120",
					"#9d6239",
					4,
				),
			) +
			box(0, 918, WIDE, 22, "#8a5236")
		);
	});
	/** Hangs above the window, where long screens show more of the wall. */
	const keyRack = picture({ name: "key rack", tells: true, furnishes: true }, 420, 130, () => {
		const hooks = [48, 116, 184, 252].map(
			(x) => line(`M${x} 18v22`, "#8a5a35", 6) + hang(icon("old-key", 76), x, 72),
		);
		return (
			box(10, 0, 400, 20, "#b97a48", 8) +
			hooks.join("") +
			hang(icon("billed-cap", 96), 362, 62) +
			line("M362 14V34q0 12 12 8", "#8a5a35", 7)
		);
	});
	const extinguisher = picture({ name: "fire extinguisher on its board", furnishes: true }, 130, 176, () =>
		[
			box(10, 0, 110, 176, "#9a6a44", 10),
			box(16, 6, 98, 164, "#c9966a", 7),
			line("M65 14V30M48 30H82", "#6b4a35", 8),
			hang(icon("fire-extinguisher", 120), 65, 94),
		].join(""),
	);
	/** Lies open on the desk. */
	const guestBook = picture(
		"guest book",
		376,
		268,
		() =>
			box(0, 0, 376, 268, "#7a4f3a", 14) +
			box(12, 10, 176, 246, "#fff6e2", 6) +
			box(190, 10, 174, 246, "#fffaf0", 6) +
			times(5, (i) => line(`M28 ${44 + i * 42}h100M206 ${44 + i * 42}h100`, "#e3d3b4", 7)) +
			times(4, (i) => hang(icon("paw-prints", 30), 158, 42 + i * 42)) +
			hang(icon("paw-prints", 30), 336, 42),
	);
	const glass = picture("glass", HOLE.width, HOLE.height, () =>
		line("M20 110L120 14M20 170L176 16M330 470L484 316", "#ffffff", 12),
	);
	const cracks = picture("cracks", 420, 420, () =>
		line(
			"M210 210L30 50M210 210L400 90M210 210L80 400M210 210L350 380M210 210L200 10M110 122L140 60M320 280L400 260",
			"#ffffff",
			8,
		),
	);
	/** At the glass, beside his large head. */
	const knocks = motion(0.7, { side: "left" }, (share) => ({
		handR: [100 + 16 * Math.abs(Math.sin(share * 2 * Math.PI)), 244],
		handL: [30, 40],
		lean: -2,
	}));
	const claws = picture("scratches", 560, 560, () =>
		times(4, (i) => {
			const x = 60 + i * 120;
			return shape(`M${x + 40} 10Q${x + 70} 280 ${x - 40} 550Q${x} 280 ${x + 40} 10z`, "#4a2c18");
		}),
	);

	/** A tall cupboard on the counter. */
	const locker = (open: boolean) => cupboard({ width: 108, height: 250, doors: 1, color: "#b97a48", open });

	/** Somebody small stands behind the door. */
	const tail = picture("tail", 70, 80, () => line("M66 70Q34 74 30 46T10 14", "#9a5222", 20));

	const button = (name: "pass" | "clear", text: string, x: number) =>
		taps(textButton(name, text, 230, name === "pass" ? "green" : "primary"), Level4119, name).at(x, -130);

	/** Says that he has given himself away. */
	const stamp = () =>
		thing(
			"qiaoboli",
			picture(
				"stamp",
				230,
				100,
				() => box(4, 4, 222, 92, "#e2342d", 14) + box(14, 14, 202, 72, "#fff4e2", 8),
			),
		)
			.at(138, -16)
			.turned(8)
			.holding(new Thing("text").size(190, 60).tinted(0xe2342d).with(Label, { text: "露馅了", size: 50 }))
			.hidden();

	return {
		row: {
			configId: 4119,
			levelName: "冒牌动物",
			title: "冒牌货混进动物园！\n先试一试，再决定放不放",
			time: 240,
			tipType: "E",
		},
		card: { at: [0, 170], width: 600, after: 10 },
		...selectScene(Level4119, {
			place: zoo({ only: ["trees"], time: "day", width: WIDE }),
			things: () => [
				firstOfAll(),
				accepts(
					person(
						"ren",
						"man-bald",
						{ clothes: "sporty" },
						{
							comes: comeIn({ length: 1.2 }),
							slips: shock(),
							knocks,
							rages: rage(),
							flees: runOff({ length: 1 }),
						},
						skins,
					)
						.at(0, -320)
						.scaled(1.32)
						.hidden(),
					"37",
					[tell(Level4119, "unmaskLast")],
					{ onlyOnce: false },
				),
				animal("dai_shu", "kangaroo", { size: 380 }, { comes: appear() }).at(45, -130).hidden(),
				animal("bao_bao", "kangaroo", { size: 150 }, { idle: hop() }).at(-165, -105).hidden(),
				moving("duqi", stench(), { "4119_38": appear({ length: 1.2 }) })
					.at(0, -20)
					.scaled(0.6)
					.faded(205)
					.hidden(),
				thing("boli", glass).at(0, 152).faded(110),
				thing("poboli", cracks).at(0, 145).hidden(),
				thing("", gatehouse),
				thing("", signboard({ width: 200, height: 220, style: "plaque", color: "#fff3dc" }))
					.at(-505, 222)
					.holding(thing("", icon("sloth", 130)).at(0, 6)),
				thing("", signboard({ width: 230, height: 76, style: "plaque" }))
					.at(-505, 60)
					.holding(words("本月劳模", 42, [190, 56])),
				thing("", extinguisher).at(505, 110),
				thing("", keyRack).at(0, 635),
				thing("book", guestBook)
					.at(0, -430)
					.holding(
						shadowUnder(-275, 10, 126),
						shadowUnder(275, -24, 100),
						thing("", icon("bellhop-bell", 130)).at(-275, 60),
						thing("", icon("hot-beverage", 120)).at(275, 20),
					),
				thing("", signboard({ width: 400, height: 96, style: "plaque" }))
					.at(0, 470)
					.holding(
						new Thing("").size(360, 60).tinted(0xffffff).with(Label, { text: "请出示真面目", size: 46 }),
					),
				stamp(),
				group(
					"node_btn",
					GUESTS.map(([traces], i) =>
						group(
							`${i}`,
							traces.map((what, j) =>
								taps(thing("trace", slot(112, 130)), Level4119, "showPicture", `trace ${i} ${j}`)
									.at(-308, 300 - j * 150)
									.turned(j ? 4 : -4)
									.holding(thing("", icon(what, 84))),
							),
						).hidden(),
					),
				),
				group(
					"traces",
					GUESTS.flatMap(([traces], i) =>
						traces.map((what, j) =>
							taps(thing(`trace ${i} ${j}`, slot(300, 340)), Level4119, "closePicture")
								.at(-70 + j * 60, 240 - j * 60)
								.turned(j ? 4 : -4)
								.holding(thing("", icon(what, 230)))
								.hidden(),
						),
					),
				),
				thing(
					"closet",
					picture("closet", 108, 250, () => markup(locker(true))),
				).at(321, 57),
				draggable(thing("37", icon("kangaroo", 104)).at(321, 7).hidden(), "37", {
					drag: { isSuccessHide: true, takesPress: true },
				}),
				taps(thing("door", locker(false)), Level4119, "openDoor")
					.at(321, 57)
					.holding(
						moving("tail", tail, { idle: shake({ speed: 0.6 }) })
							.at(-74, -100)
							.hidden(),
					),
				button("pass", "放行", -150),
				button("clear", "赶走", 150),
				moving("zhua", claws, { idle: appear() }).at(225, -375).scaled(0.5).hidden(),
				person("lose", "man-bald", { clothes: "uniform", top: "blue" }, { laughs: laugh() }, capped)
					.at(40, -480)
					.scaled(1.5)
					.hidden(),
			],
			speaker: "ren",
			questions: GUESTS.map(([, asks, hint, ...choices]) => ({ asks, hint, choices })),
			voices: { ren: "monster", lose: "monster", dai_shu: "woman" },
			lines: {
				1: ["", "动物园请客，只请会员。冒牌货也想来！"],
				2: ["", "每人只能试一样！露馅了，再赶走！"],
				7: ["ren", "太好了！哪儿暖和？我睡到春天。"],
				8: ["ren", "你敢赶国宝？全国人民都看着呢！"],
				9: ["ren", "这黑眼圈，我画了两小时呢！"],
				14: ["ren", "谢谢！兔子窝在哪边？我饿了。"],
				15: ["ren", "没有证据就赶我？我要投诉！"],
				16: ["ren", "嗷呜——耳朵是借的，帮我还给兔子。"],
				20: ["ren", "谢谢！听说里面有金鱼池？"],
				21: ["ren", "大象生气了！地要抖了！……喵。"],
				22: ["ren", "喵！吸尘器还给你，记得倒灰。"],
				26: ["ren", "本王这就进去……看门。"],
				27: ["ren", "大胆！本王也是要面子的！"],
				28: ["ren", "好吧……飞盘能带走吗？汪！"],
				33: ["ren", "谢谢！金库……不，食堂在哪儿？"],
				34: ["ren", "凭什么？袋鼠就不能姓胡吗？"],
				35: ["ren", "宝宝！来，进口袋……哎呀，塑料袋破了！"],
				36: ["ren", "塑料袋怎么了？能装就行！"],
				44: ["", "柜子里……好像有条尾巴？"],
				42: ["dai_shu", "谢谢你看着我的孩子！午饭我请！"],
				43: ["lose", "从今天起，我来当保安。"],
				37: effect("spray", "4119_37"),
				38: effect("lose", "4119_38"),
				39: effect("knock", "4119_39"),
			},
		}),
	};
});
