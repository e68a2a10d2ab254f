import { mkdirSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { createOperator } from '../../operator/createOperator';
import type { Operator } from '../../operator/operator';
import { serve } from '../../operator/server';
import { findChromium } from './chromium';

const screenshots = resolve('e2e/screenshots');

export interface AppOptions {
  /** The built web app. */
  webApp?: string;
  width?: number;
  height?: number;
  /** What follows the address, such as "?type=1&id=12". */
  path?: string;
  /** Prepares state and switches before the app starts. */
  prepare?: (operator: Operator) => void;
}

export interface OpenApp {
  page: Page;
  operator: Operator;
  address: string;
  /** Errors that the page threw or logged. */
  errors: string[];
  /** Saves e2e/screenshots/<name>.png. */
  screenshot(name: string): Promise<void>;
  close(): Promise<void>;
}

/** The built app in a phone-sized page, with a server of its own behind it. */
export async function openApp(options: AppOptions = {}): Promise<OpenApp> {
  const { webApp = 'dist/web', width = 375, height = 812, path = '', prepare } = options;
  const operator = createOperator();
  prepare?.(operator);
  const server = await serve(operator, { port: 0, webApp: resolve(webApp) });
  const browser = await chromium
    .launch({
      executablePath: findChromium(),
      args: ['--disable-gpu', '--disable-quic', '--disable-background-networking', '--disable-sync'],
    })
    .catch(async (error: unknown) => {
      await server.close();
      throw error;
    });

  const close = async () => {
    await browser.close();
    await server.close();
  };
  try {
    const context = await browser.newContext({
      viewport: { width, height },
      deviceScaleFactor: 2,
      hasTouch: true,
      locale: 'zh-CN',
      timezoneId: 'Asia/Shanghai',
    });
    const page = await context.newPage();
    page.setDefaultTimeout(10_000);
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    await page.goto(`${server.address}/${path}`);

    const screenshot = async (name: string) => {
      mkdirSync(screenshots, { recursive: true });
      await page.screenshot({ path: join(screenshots, `${name}.png`) });
    };
    return { page, operator, address: server.address, errors, screenshot, close };
  } catch (error) {
    await close();
    throw error;
  }
}
