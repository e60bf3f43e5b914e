import { Drawing, type Picture } from "../../engine";
import { Level4057 } from "../../game/subLevelCode4/Level4057";
import { byHandle } from "../kit/byHandle";
import { drawEyes, hop, keeping, phone, posing, shake, shiver, shock, sleep, still } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import {
	at,
	box,
	disc,
	hang,
	line,
	markup,
	picture,
	randomFrom,
	repainted,
	shape,
	times,
} from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { dumbbell, signboard, vacuumCleaner } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { Thing, thing } from "../scene/thing";

export default level(Level4057, () => {
	const CAN = icon("beverage-box");
	const SWEEPER = picture("vacuum cleaner in the hall", 170, 112, () =>
		repainted(markup(vacuumCleaner()), {
			"#e0607c": "#3fa39a",
			"#a83f5b": "#2b7a74",
			"#ffb3c2": "#a8e3dc",
			"#7d2f45": "#2b5a58",
		}),
	);
	/** Where the wall ends, and the light that falls out of the machine. */
	const FLOOR = picture(
		"floor before the machine",
		900,
		460,
		() =>
			box(0, 0, 900, 30, "#f2f6f8") +
			box(0, 24, 900, 8, "#6f7f8f") +
			glow(330, 210, 330, 90, "#c8ecff", 0.75),
	);
	const NOZZLE = picture(
		"nozzle",
		120,
		84,
		() => box(48, 0, 24, 50, "#5a6672", 8) + shape("M10 84L30 44H90L110 84z", "#3fa39a"),
	);
	const machine = (isFull: boolean) =>
		shining(
			picture(
				isFull ? "vending machine" : "empty vending machine",
				330,
				540,
				() =>
					box(22, 520, 54, 20, "#4a2430", 5) +
					box(254, 520, 54, 20, "#4a2430", 5) +
					box(0, 0, 330, 530, "#a92f3e", 22) +
					box(0, 0, 314, 530, "#e04a52", 22) +
					box(12, 10, 9, 500, "#f58a86", 5) +
					box(0, 506, 314, 24, "#b93643", 12) +
					box(24, 70, 200, 330, "#33485e", 12) +
					box(30, 76, 188, 318, "#8fd0ea", 10) +
					[0, 1, 2]
						.map(
							(row) =>
								box(30, 164 + row * 104, 188, 10, "#f4f7fa") +
								(isFull ? [0, 1, 2] : []).map((i) => hang(CAN, 62 + i * 62, 130 + row * 104, 0.62)).join(""),
						)
						.join("") +
					shape("M36 250L140 80H178L36 318zM36 352L198 88H212L36 376z", "#ffffff40") +
					box(246, 270, 58, 118, "#b93643", 10) +
					times(6, (i) =>
						disc(262 + (i % 2) * 26, 292 + Math.floor(i / 2) * 36, 9, i ? "#ffd9a0" : "#8ccb6a"),
					) +
					box(246, 100, 58, 90, "#f4d35e", 10) +
					box(270, 116, 14, 56, "#5a4632", 6) +
					box(246, 210, 58, 44, "#f4f7fa", 8) +
					box(40, 430, 168, 70, "#5a1f2a", 12) +
					box(50, 440, 148, 24, "#2f1218", 8) +
					box(36, 6, 242, 62, "#fff3d6", 14) +
					at(157, 53, drawEyes("aside", "#5a1f2a"), 7.4),
			),
			{ ...SCREEN, reach: 620, from: 0.55 },
		);
	/** All that it had swallowed, and somewhere in it the coin. */
	const PILE = picture("a hundred drinks", 730, 380, () => {
		const random = randomFrom(7);
		const tumbled = (what: Picture, x: number, y: number) =>
			at(x, y, hang(what, 0, 0), 1, (random() - 0.5) * 120);
		return [3, 5, 7, 8, 9]
			.flatMap((count, row) =>
				Array.from({ length: count }, (_, i) =>
					tumbled(
						row === 3 && i === 5 ? icon("coin", 84) : CAN,
						365 + (i - (count - 1) / 2) * 76 + random() * 20,
						60 + row * 64 + random() * 16,
					),
				),
			)
			.join("");
	});

	/** Its eyes stay below what it says. */
	const BOBS = keeping(hop(), { up: 0 });

	return {
		row: {
			configId: 4057,
			levelName: "贩卖机吃了我的钱",
			title: "钱吞了，饮料没出来！\n十个办法，样样都试试",
			time: 120,
			tipType: "E",
		},
		clips: [effect("whoosh", "4057_18")],
		...itemScene(Level4057, {
			place: waitingHall({ time: "night", only: [] }),
			things: (acts) => [
				motto("概不退款"),
				thing("", FLOOR).at(0, -340),
				nearer(
					moving("ji", machine(true), {
						...acts("ji"),
						idle: still(),
						"4057_13": shake({ length: 1.2, shows: machine(false) }),
					})
						.at(-160, -262)
						.scaled(1.24),
					1.09,
				),
				thing("wifi", signboard({ width: 130, height: 100, style: "wall" }))
					.at(262, 372)
					.holding(thing("", icon("antenna-bars", 70))),
				thing(
					"",
					picture(
						"socket",
						130,
						130,
						() => box(0, 0, 130, 130, "#f7f9fb", 20) + box(12, 12, 106, 106, "#dfe6ec", 14),
					),
				)
					.at(330, -40)
					.scaled(0.62),
				twoLooks("jiare", icon("electric-plug", 66), icon("high-voltage", 66)).at(330, -40),
				thing("xichenqiji", SWEEPER).at(-285, -290),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "sporty", top: "sky" },
					{
						...acts("nv"),
						idle: posing(
							{ handL: [124, 176], handR: [120, 240], lean: 12, head: 4, legL: 22 },
							{
								face: "angry",
								carries: true,
								look: { holds: byHandle(icon("collision", 124), 0.22, 0), holdsIn: "left" },
							},
						),
						"4057_12": shock(),
					},
					{
						shuiyi: { clothes: "robe", top: "blue", trim: "navy" },
					},
				)
					.at(206, -322)
					.scaled(1.26)
					.holding(
						thing("koudai", icon("mobile-phone", 72)).at(-32, 128),
						thing(
							"",
							picture(
								"bag on its strap",
								150,
								200,
								() =>
									line("M20 146L128 8M76 146L134 12", "#8a4a5e", 7) +
									box(8, 138, 80, 62, "#c9607a", 14) +
									box(8, 138, 80, 14, "#e58aa0", 7),
							),
						).at(-5, 170),
					),
				thing("shouji", icon("mobile-phone", 90)).at(206, -165).hidden(),
				thing("ge", icon("dashing-away", 150)).at(-190, -170).hidden(),
				thing("guantou", PILE).at(0, -180).above(1).hidden(),
			],
			beside: [new Thing("guanzi").with(Drawing, { lineWidth: 12, color: 0x5a6672 })],
			tray: { columns: 6, cell: 98 },
			speaker: "ji",
			items: {
				kaisailu: {
					look: "oil-drum",
					lands: { at: [42, -270], size: 100 },
					plays: shake(),
					hint: "嗓子干？上点油",
					says: "顺滑多了！……再来十块？",
				},
				magnet: {
					look: "magnet",
					lands: { at: [98, 179], size: 65, on: "ji", part: "body" },
					plays: BOBS,
					hint: "硬币怕什么？",
					says: "硬币出来了！……外面冷，它又回去了。",
				},
				kafei: {
					look: "hot-beverage",
					lands: { at: [-52, 90], size: 65, on: "ji", part: "body" },
					plays: shiver(),
					hint: "它好像没睡醒",
					says: "精神了！现在我能通宵收钱。",
				},
				yaling: {
					look: dumbbell(),
					lands: { at: [-60, -310], size: 100 },
					plays: BOBS,
					hint: "多运动，肚子就通了",
					says: "仰卧起坐？你先帮我找找，腰在哪儿？",
				},
				wifi: {
					by: "tap",
					plays: shake(),
					hint: "墙上的信号，重连一下",
					says: "连上网了！……我在看别的机器吐饮料。",
				},
				jiare: {
					by: "tap",
					plays: shake(),
					hint: "拔了再插，万能的办法",
					says: "重启成功！欢迎光临，请投币。",
				},
				chopsticks: {
					look: "chopsticks",
					lands: { at: [24, 98], size: 81, on: "ji", part: "body" },
					plays: shake(),
					hint: "细细长长，伸进去夹",
					says: "痒！哈哈哈！别夹我胳肢窝！",
				},
				shuiyi: {
					look: "kimono",
					plays: sleep,
					hint: "让她换身舒服的，慢慢等",
					says: [["nv", "我就睡这儿！看谁先认输！"]],
				},
				koudai: { by: "up" },
				shouji: {
					by: "tap",
					plays: phone,
					hint: "她包里露出一截手机，往上掏",
					says: [
						["nv", "喂，客服吗？"],
						["ji", "您好，我就是客服。要投诉，请投币。"],
					],
				},
				xichenqi: {
					look: NOZZLE,
					lands: { at: [-160, -325], size: 100, look: "socks" },
					at: [-165, -300],
					plays: shiver(),
					hint: "吸一吸",
					says: "吸出一双袜子！别说出去，洗衣机是我表哥。",
				},
				xichenqiji: {
					by: "tap",
					lands: { at: [-160, -325], size: 100, look: "socks" },
				},
			},
			voices: { ji: "monster", nv: "woman" },
			lines: {
				1: ["nv", "我投了十块钱，它打了个嗝？！"],
				13: ["ji", "等等……憋了三年……要、要出来了！"],
				14: ["nv", "我只要一盒！！！"],
				16: effect("burp", "4057_burp"),
				15: ["ji", "舒服了！您那十块钱也在里头，慢慢找。"],
			},
		}),
	};
});
