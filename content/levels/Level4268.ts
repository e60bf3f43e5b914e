import { Level4268 } from "../../game/subLevelCode4/Level4268";
import { combined } from "../kit/combined";
import { adore, greet, portrait, posing, rage, shake, shock, still, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, hang, line, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { betweenShutters, shutters, windowFrame } from "../kit/things";
import { mop } from "../kit/things/cleaners";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4268, () => {
	/** Nobody overlooks a hook on a board. */
	const peg = picture(
		"peg board",
		130,
		96,
		() =>
			box(0, 0, 130, 42, "#8a5a35", 12) +
			disc(18, 21, 5, "#5f3a1f") +
			disc(112, 21, 5, "#5f3a1f") +
			line("M65 20V62Q65 84 84 82Q98 80 97 64", "#4b4f5c", 11),
	);
	/** Her luggage: it has a handle, a tag and a sticker, as any other. */
	const coffin = picture(
		"coffin",
		240,
		480,
		() =>
			line("M92 14Q92 -2 120 -2Q148 -2 148 14", "#4b4f5c", 12) +
			shape("M68 10H172L236 126L186 476H54L4 126z", "#8a5a35") +
			shape("M78 28H162L214 130L170 458H70L26 130z", "#cf9a62") +
			hang(icon("bat", 128), 116, 172) +
			line("M170 30L196 66", "#4b4f5c", 5) +
			at(196, 64, box(-20, 0, 44, 64, "#ffe08a", 8) + disc(2, 12, 5, "#7a4a2b"), 1, -14) +
			at(164, 262, box(-40, -27, 80, 54, "#8fd0f5", 6) + hang(icon("airplane", 46), 0, 0), 1, 9) +
			at(104, 92, box(-30, -20, 60, 40, "#f7a6b8", 6) + hang(icon("moon-cake", 30), 0, 0), 1, -12),
	);

	/** She hasn't changed in three hundred years. */
	const oldPortrait = picture(
		{ name: "portrait of 1720", tells: true },
		120,
		140,
		() =>
			box(0, 0, 120, 140, "#b8862f", 10) +
			box(11, 11, 98, 118, "#5d4a3a", 4) +
			shape("M22 129Q26 96 60 96Q94 96 98 129z", "#2b2630") +
			hang(portrait("woman", 92, { skin: "grey" }), 60, 62),
	);

	/** Wide open: the sun comes in, and the wind. */
	const daylight = combined(betweenShutters(windowFrame({ width: 170, height: 230 }), "#a8455c"), [
		picture({ name: "wind from the window", flies: true }, 220, 120, () =>
			line("M4 22Q50 2 96 22T188 18M40 62Q90 42 136 62T216 56M10 102Q56 84 100 102T180 98", "#ffffff", 7),
		),
		24,
		30,
	]);

	const shards = picture("broken mirror", 170, 60, () =>
		["M4 40L34 8L50 44z", "M58 50L72 14L104 36z", "M110 24L142 6L134 44z", "M140 52L160 30L168 54z"]
			.map((one) => shape(one, "#a9dff5"))
			.join(""),
	);

	/** She has brought it, too: lamps are too bright for her. */
	const candlestick = (burns: boolean) =>
		picture(burns ? "wall lamp" : "wall lamp that is out", 190, 470, () =>
			[
				box(62, 262, 66, 128, "#7d6a8c", 30),
				box(72, 274, 46, 104, "#9c86ad", 22),
				line("M95 150V326M28 150Q32 206 95 206Q158 206 162 150", "#7d6a8c", 13),
				disc(95, 326, 14, "#7d6a8c"),
				disc(95, 238, 15, "#9c86ad"),
				[28, 95, 162]
					.map((x, i) => {
						const top = i === 1 ? 58 : 78;
						return (
							box(x - 13, top, 26, 146 - top, "#FFF3D6", 5) +
							box(x - 24, 140, 48, 12, "#9c86ad", 6) +
							(burns
								? shape(
										`M${x} ${top - 52}Q${x + 20} ${top - 18} ${x} ${top - 2}Q${x - 20} ${top - 18} ${x} ${top - 52}z`,
										"#FFB63C",
									) +
									shape(
										`M${x} ${top - 32}Q${x + 9} ${top - 14} ${x} ${top - 5}Q${x - 9} ${top - 14} ${x} ${top - 32}z`,
										"#FFF6C8",
									)
								: line(`M${x} ${top - 2}V${top - 14}`, "#4a3f52", 5))
						);
					})
					.join(""),
			].join(""),
		);
	const candles = shining(candlestick(true), { ...LAMPLIGHT, reach: 1250, from: 0.85 });

	/** He smells so good. */
	const sniffs = posing({ lean: 6, head: 7, handL: [150, 78], handR: [66, 44], legR: 10 }, { face: "sly" });
	const backsAway = posing(
		{ lean: 10, head: -8, handL: [84, 60], handR: [30, 130], legL: -8 },
		{ face: "scared", looks: "right" },
	);

	/** As it is seen round a wrist. */
	const wornBracelet = picture(
		"bracelet round a wrist",
		110,
		60,
		() =>
			line("M10 10Q55 50 100 10", "#9aa5b5", 17) +
			line("M10 10Q55 50 100 10", "#eef2f7", 7) +
			disc(55, 34, 15, "#5fc3ea"),
	);
	const bracelet = picture(
		"silver bracelet",
		110,
		90,
		() =>
			line("M55 10A44 34 0 1 0 56 10", "#9aa5b5", 15) +
			line("M55 10A44 34 0 1 0 56 10", "#eef2f7", 6) +
			disc(55, 78, 11, "#5fc3ea"),
	);

	return {
		row: {
			configId: 4268,
			levelName: "新室友不对劲",
			title: "她白天不出门！拿八样东西试试她",
			time: 180,
			tipType: "E",
			state: 1,
		},
		...itemScene(Level4268, {
			place: livingRoom({ time: "night", only: [], ownLamp: true }),
			things: (acts) => [
				motto("早睡早起", "old"),
				moving("chuang_hu", shutters({ width: 210, height: 240, color: "#a8455c" }), {
					idle2: still({ shows: daylight }),
				}).at(-252, 285),
				thing("guan_cai", coffin).at(222, 4).scaled(1.12),
				thing("deng", candles).at(226, 384).scaled(0.54),
				thing("deng out", candlestick(false)).at(226, 384).scaled(0.54).hidden(),
				thing("gou_zi", peg).at(-50, 425),
				// Where it would hang.
				area("at gou_zi", -50, 385, 190, 190),
				thing("gua_jing", icon("mirror", 150)).at(-50, 328).hidden(),
				person(
					"nan",
					"man-curly-hair",
					{ top: "orange", shadow: false },
					{ idle: backsAway, idle4268_12: shock() },
					{ bai: { skin: "grey" } },
				)
					.at(-222, -262)
					.scaled(1.16),
				person(
					"nv",
					"woman",
					{ clothes: "gown", top: "black", trim: "red", skin: "grey", shadow: false },
					{
						...acts("nv"),
						idle: sniffs,
						idle4268_12: posing({ handL: [44, 76], handR: [96, 40] }, { face: "laughing", carries: true }),
						hungry: adore(),
					},
					// Found out, she lets her bat sit where it likes.
					{ xie: { hat: icon("bat", 130) }, youhua: { holds: oldPortrait, holdsIn: "left" } },
				)
					.at(72, -262)
					.scaled(1.28),
				thing("roach", icon("cockroach", 92)).at(-80, -222).turned(-80).hidden(),
				thing("sui_pian", shards).at(130, -236).hidden(),
			],
			tray: { columns: 5 },
			speaker: "nan",
			items: {
				zhanglang: {
					look: "cockroach",
					plays: adore({ thing: null }),
					hint: "蟑螂给她看",
					says: "蟑螂！怕了吧？",
				},
				tuoba: {
					look: mop(),
					lands: { at: [98, 138], size: 207, turned: 30, on: "nan", part: "body" },
					plays: think(),
					hint: "拖把给她，看她会不会骑",
					says: [
						["nan", "拖把！你骑一个？"],
						["nv", "那是女巫。这个月轮到你拖地。"],
					],
				},
				laoshu: {
					look: "rat",
					lands: { at: [318, -226], size: 110 },
					plays: adore(),
					hint: "老鼠给她看",
					says: [
						["nan", "老鼠！快跳椅子上！"],
						["nv", "它的翅膀呢？……我是说，好可爱。"],
					],
				},
				shouzhuo: {
					look: bracelet,
					lands: { at: [100, 118], size: 33, on: "nv", part: "handR", look: wornBracelet },
					plays: greet,
					hint: "银手镯给她戴上",
					says: [
						["nan", "银手镯！烫不烫？"],
						["nv", "定情？……我才三百岁。"],
					],
				},
				chuang: {
					by: "tap",
					onto: "chuang_hu",
					plays: shock({ face: "cross" }),
					hint: "点一下关着的窗户，让太阳照她",
					says: [
						["nan", "看，外面是大太阳！"],
						["nv", "关上！……我没擦防晒霜！"],
					],
				},
				youhua: {
					look: oldPortrait,
					plays: shock({ face: "shy" }),
					hint: "老画像给她看",
					says: [
						["nan", "1720年的画，怎么是你？"],
						["nv", "修图软件，复古滤镜。"],
					],
				},
				deng: {
					by: "tap",
					plays: greet,
					hint: "点一下墙上的蜡烛，看她怕不怕黑",
					says: [
						["nan", "关灯！看不见了吧？"],
						["nv", "看得清清楚楚。你鼻子上有颗痘。"],
					],
				},
				"jingzi>gou_zi": {
					look: "mirror",
					onto: ["gou_zi", "at gou_zi"],
					plays: shake(),
					hint: "镜子拖到墙上的钩子上，别递给她",
					says: [
						["nan", "镜子里……没有你！"],
						["nv", "这面镜子会挑人，它也照不出你！"],
					],
				},
				"jingzi>nv": {
					plays: rage({ thing: null }),
					says: [
						["nv", "拿开！……哎呀，碎了。"],
						["nan", "我手指破了……你眼睛怎么亮了？"],
					],
				},
				guan_cai: { by: "tap" },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nan", "新室友三天没出门，棺材……行李特别大。"],
				2: ["nv", "你好。晚上一起出去飞……走走？"],
				4: ["nv", "咦，它怎么跑了？……原来是它怕我。"],
				20: ["nv", "就一口！一口！"],
				21: ["nv", "好吧，我是吸血鬼。可你……怎么也没影子？"],
				22: ["nan", "咦？！我……\n我什么时候\n死的？！"],
				23: effect("thunder", "4268_night"),
				24: effect("heartbeat", "4268_truth"),
				25: effect("gasp", "4268_bite"),
				27: ["nan", "别给我，快试试她！"],
				29: ["nv", "拿开！镜子到我手里，我就摔！"],
				30: ["nv", "别碰我的行李！里面……是枕头。"],
				31: ["nan", "还差一样！……现在几点？怎么还是黑的？"],
				32: ["nan", "就剩镜子了！她不让拿近，那放哪儿？"],
				28: ["nan", "照我干嘛？……咦，这镜子坏了，没人。"],
			},
		}),
	};
});
