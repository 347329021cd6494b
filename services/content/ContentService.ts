// No screen uses it.

import {path} from '@platform/http/path'
import type {ConfigManager} from '@services/config/ConfigManager'
import type {NetworkingManager} from '@services/networking/NetworkingManager'
import {RestService, type Versioned} from '@services/networking/RestService'
import {filled} from '@services/shared/ParamUtils'

/** Reads articles and help pages. */
export class ContentService extends RestService {
  static readonly DEFAULT_VERSIONS = {CONTENT: 'v1'} as const
  static readonly CONTENT_TYPE = {ARTICLE: 'Article'} as const

  private readonly configManager: ConfigManager

  constructor(using: {
    networkingManager: NetworkingManager
    configManager: ConfigManager
  }) {
    super(using)
    this.configManager = using.configManager
  }

  async getContents({type, apiVersion}: Versioned & {type?: string} = {}) {
    const version = apiVersion ?? ContentService.DEFAULT_VERSIONS.CONTENT
    return this.networkingManager.get({
      url: path`/api/${version}/contents`,
      params: filled({type}),
    })
  }

  getArticles({apiVersion}: Versioned = {}) {
    return this.getContents({
      type: ContentService.CONTENT_TYPE.ARTICLE,
      apiVersion,
    })
  }

  async getContentFAQ({
    contentId,
    apiVersion,
  }: Versioned & {contentId: string}) {
    const version = apiVersion ?? ContentService.DEFAULT_VERSIONS.CONTENT
    const {tenantId, productId} = this.configManager.getCurrentConfig() ?? {}
    if (!tenantId || !productId) {
      throw new Error('ContentService.getContentFAQ: no configuration yet')
    }
    return this.networkingManager.get({
      url: path`/api/${version}/contents/${tenantId}/${productId}/${contentId}/p/*/content.html`,
    })
  }
}
